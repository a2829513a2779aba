export { FilterHeader } from './FilterHeader';
