export { VerifyRequestCode } from './VerifyRequestCode';
