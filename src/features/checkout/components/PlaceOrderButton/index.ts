export { PlaceOrderButton } from './PlaceOrderButton';
