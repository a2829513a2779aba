export { Vimeo } from './Vimeo';
