export { BasketQuestion } from './BasketQuestion';
