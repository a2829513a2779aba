export { PhoneNumberUpdate } from './PhoneNumberUpdate';
