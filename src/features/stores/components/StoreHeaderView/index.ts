export { StoreHeaderView, type StoreHeaderViewProps } from './StoreHeaderView';
