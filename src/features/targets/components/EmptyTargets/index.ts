export { EmptyTargets } from './EmptyTargets';
