export { CatalogueLoading, type CatalogueLoadingHandle } from './CatalogueLoading';
