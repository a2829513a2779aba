export { SortingWrapper } from './SortingWrapper';
