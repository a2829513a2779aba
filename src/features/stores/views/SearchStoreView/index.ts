export { SearchStoreView } from './SearchStoreView';
