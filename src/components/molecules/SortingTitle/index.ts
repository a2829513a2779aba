export { SortingTitle } from './SortingTitle';
