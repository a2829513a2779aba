export { CatalogueLoading } from './CatalogueLoading';
