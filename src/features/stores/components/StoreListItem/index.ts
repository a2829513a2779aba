export { StoreListItem } from './StoreListItem';
