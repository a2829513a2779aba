export { ProgressRow } from './ProgressRow';
