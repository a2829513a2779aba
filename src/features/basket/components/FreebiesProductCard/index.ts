export { FreebiesProductCard } from './FreebiesProductCard';
