export { FilterTitle } from './FilterTitle';
