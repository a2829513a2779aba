export { OfferAction, OfferCode, type OfferTexts } from './OfferAction';
