export { FastImage } from './FastImage';
