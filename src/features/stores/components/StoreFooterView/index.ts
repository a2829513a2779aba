export { StoreFooterView } from './StoreFooterView';
