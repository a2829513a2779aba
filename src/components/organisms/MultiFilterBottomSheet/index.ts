export { MultiFilterBottomSheet } from './MultiFilterBottomSheet';
