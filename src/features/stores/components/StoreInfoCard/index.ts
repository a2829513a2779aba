export { StoreInfoCard } from './StoreInfoCard';
