export { ChileLoginView } from './ChileLoginView';
