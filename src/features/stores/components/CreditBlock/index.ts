export { CreditBlock } from './CreditBlock';
