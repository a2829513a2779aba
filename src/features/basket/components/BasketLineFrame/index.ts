export { BasketLineFrame } from './BasketLineFrame';
