export { DepositsCatalogueView } from './DepositsCatalogueView';
