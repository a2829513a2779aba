export { StripePaymentGatewayView } from './StripePaymentGatewayView';
