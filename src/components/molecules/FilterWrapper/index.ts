export { FilterWrapper } from './FilterWrapper';
