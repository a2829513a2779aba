export { FormScroll } from './FormScroll';
