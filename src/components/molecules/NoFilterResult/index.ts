export { NoFilterResult } from './NoFilterResult';
