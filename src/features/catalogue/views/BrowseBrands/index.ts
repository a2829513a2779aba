export { BrowseBrands } from './BrowseBrands';
