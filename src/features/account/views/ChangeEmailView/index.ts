export { ChangeEmailView } from './ChangeEmailView';
