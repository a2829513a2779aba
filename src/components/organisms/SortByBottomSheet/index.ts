export { SortByBottomSheet } from './SortByBottomSheet';
