export { LoyaltyDetailView } from './LoyaltyDetailView';
