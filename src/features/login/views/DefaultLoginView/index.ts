export { DefaultLoginView } from './DefaultLoginView';
