export { ProductDisplayCountCard } from './ProductDisplayCountCard';
