export { PrimaryBottomSheet } from './PrimaryBottomSheet';
