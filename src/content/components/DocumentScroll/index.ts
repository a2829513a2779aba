export { DocumentScroll } from './DocumentScroll';
