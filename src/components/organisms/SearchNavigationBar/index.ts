export { SearchNavigationBar } from './SearchNavigationBar';
