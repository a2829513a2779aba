export { ScrollToTop, type ScrollToTopLook } from './ScrollToTop';
