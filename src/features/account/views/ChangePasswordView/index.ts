export { ChangePasswordView } from './ChangePasswordView';
