export { PasswordHelp } from './PasswordHelp';
export type { PasswordType } from './rules';
