export { PaymentMethodSelector } from './PaymentMethodSelector';
