export { MobileEmailOTPVerifyModal } from './MobileEmailOTPVerifyModal';
