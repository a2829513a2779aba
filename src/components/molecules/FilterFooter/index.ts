export { FilterFooter } from './FilterFooter';
