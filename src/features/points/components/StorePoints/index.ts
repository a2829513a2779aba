export { StorePoints } from './StorePoints';
