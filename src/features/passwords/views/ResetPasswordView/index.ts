export { ResetPasswordView } from './ResetPasswordView';
