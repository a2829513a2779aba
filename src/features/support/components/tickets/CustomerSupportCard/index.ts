export { CustomerSupportCard } from './CustomerSupportCard';
