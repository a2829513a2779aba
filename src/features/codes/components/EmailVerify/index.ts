export { EmailVerify } from './EmailVerify';
