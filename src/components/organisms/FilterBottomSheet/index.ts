export { FilterBottomSheet } from './FilterBottomSheet';
