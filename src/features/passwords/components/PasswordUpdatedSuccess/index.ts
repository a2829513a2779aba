export { PasswordUpdatedSuccess } from './PasswordUpdatedSuccess';
