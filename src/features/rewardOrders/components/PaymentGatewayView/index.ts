export { PaymentGatewayView } from './PaymentGatewayView';
