export { StripePaymentGateway } from './StripePaymentGateway';
