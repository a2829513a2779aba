export { OrderContentDetails } from './OrderContentDetails';
