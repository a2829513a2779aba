export { OTPVerifyModal } from './OTPVerifyModal';
