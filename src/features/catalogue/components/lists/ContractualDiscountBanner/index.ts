export { ContractualDiscountBanner } from './ContractualDiscountBanner';
