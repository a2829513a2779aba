export { ForgotPasswordView } from './ForgotPasswordView';
