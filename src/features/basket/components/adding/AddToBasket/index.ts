export { AddToBasket } from './AddToBasket';
