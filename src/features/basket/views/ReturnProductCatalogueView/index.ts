export { ReturnProductCatalogueView } from './ReturnProductCatalogueView';
