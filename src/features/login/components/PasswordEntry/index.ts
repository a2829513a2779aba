export { PasswordEntry } from './PasswordEntry';
