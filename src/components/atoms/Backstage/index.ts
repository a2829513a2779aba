export { Backstage } from './Backstage';
