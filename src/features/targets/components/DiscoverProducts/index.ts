export { DiscoverProducts } from './DiscoverProducts';
