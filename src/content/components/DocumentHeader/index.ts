export { DocumentHeader } from './DocumentHeader';
