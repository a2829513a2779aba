export { FilterItemRow } from './FilterItemRow';
