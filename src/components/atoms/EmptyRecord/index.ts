export { EmptyRecord } from './EmptyRecord';
