export { OffersView } from './OffersView';
