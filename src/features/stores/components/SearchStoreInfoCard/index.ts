export { SearchStoreInfoCard } from './SearchStoreInfoCard';
