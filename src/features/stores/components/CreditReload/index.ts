export { CreditReload } from './CreditReload';
