export { MobileVerify } from './MobileVerify';
