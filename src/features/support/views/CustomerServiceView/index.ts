export { CustomerServiceView } from './CustomerServiceView';
