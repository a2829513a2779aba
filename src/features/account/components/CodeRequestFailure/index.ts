export { CodeRequestFailure } from './CodeRequestFailure';
