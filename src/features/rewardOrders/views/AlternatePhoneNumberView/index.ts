export { AlternatePhoneNumberView } from './AlternatePhoneNumberView';
