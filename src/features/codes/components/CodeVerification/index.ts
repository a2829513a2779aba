export { CodeVerification } from './CodeVerification';
