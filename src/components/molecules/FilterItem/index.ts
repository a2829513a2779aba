export { FilterItem } from './FilterItem';
export { FilterSection } from './FilterSection';
