export { BottomSheetStoreSearchSelector } from './BottomSheetStoreSearchSelector';
