export { SortingItem } from './SortingItem';
