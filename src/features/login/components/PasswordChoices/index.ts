export { PasswordChoices } from './PasswordChoices';
