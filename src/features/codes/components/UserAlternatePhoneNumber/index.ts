export { UserAlternatePhoneNumber } from './UserAlternatePhoneNumber';
