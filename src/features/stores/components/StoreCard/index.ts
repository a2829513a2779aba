export { StoreCard, type StoreCardLooks } from './StoreCard';
