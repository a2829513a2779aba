export { RowSection } from './RowSection';
