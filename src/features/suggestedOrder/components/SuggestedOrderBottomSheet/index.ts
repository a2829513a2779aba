export { SuggestedOrderBottomSheet } from './SuggestedOrderBottomSheet';
