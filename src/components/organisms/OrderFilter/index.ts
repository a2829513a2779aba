export { OrderFilter } from './OrderFilter';
