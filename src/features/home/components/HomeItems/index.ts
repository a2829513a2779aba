export { HomeItems } from './HomeItems';
