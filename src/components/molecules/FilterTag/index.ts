export { FilterTag } from './FilterTag';
