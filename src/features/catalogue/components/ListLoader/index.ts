export { ListLoader } from './ListLoader';
