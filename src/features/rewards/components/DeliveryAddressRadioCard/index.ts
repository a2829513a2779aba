export { DeliveryAddressRadioCard } from './DeliveryAddressRadioCard';
