export { TabButton } from './TabButton';
