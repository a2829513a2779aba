export { BinImage } from './BinImage';
