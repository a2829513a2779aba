export { SortingSelector } from './SortingSelector';
