export { ClubLoyaltyCardLogo } from './ClubLoyaltyCardLogo';
