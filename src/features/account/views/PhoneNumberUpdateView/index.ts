export { PhoneNumberUpdateView } from './PhoneNumberUpdateView';
