export { OrderContentView } from './OrderContentView';
