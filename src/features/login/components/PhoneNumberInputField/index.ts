export { PhoneNumberInputField } from './PhoneNumberInputField';
