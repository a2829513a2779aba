export { YourStores } from './YourStores';
