export { ProductCatalogueView } from './ProductCatalogueView';
