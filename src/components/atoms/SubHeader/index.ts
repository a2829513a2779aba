export { SubHeader } from './SubHeader';
