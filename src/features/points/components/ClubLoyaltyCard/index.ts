export { ClubLoyaltyCard } from './ClubLoyaltyCard';
