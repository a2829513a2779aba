export { ActivityButton } from './ActivityButton';
