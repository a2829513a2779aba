export { CustomerSupportCloseRequestView } from './CustomerSupportCloseRequestView';
