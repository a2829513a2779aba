export { BackToBasket } from './BackToBasket';
