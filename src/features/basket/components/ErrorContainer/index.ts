export { ErrorContainer } from './ErrorContainer';
