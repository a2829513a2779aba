export { ChoosePhoneNumberCard } from './ChoosePhoneNumberCard';
