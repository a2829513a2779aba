export { StoreListSelector } from './StoreListSelector';
