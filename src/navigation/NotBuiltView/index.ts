export { NotBuiltView } from './NotBuiltView';
