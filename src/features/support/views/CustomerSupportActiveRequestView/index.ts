export { CustomerSupportActiveRequestView } from './CustomerSupportActiveRequestView';
