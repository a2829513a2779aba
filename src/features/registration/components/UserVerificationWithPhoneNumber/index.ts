export { UserVerificationWithPhoneNumber } from './UserVerificationWithPhoneNumber';
