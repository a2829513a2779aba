export { Campaign } from './Campaign';
