export { FilterSelector } from './FilterSelector';
