export { UserVerification } from './UserVerification';
