export { ExpressOrder } from './ExpressOrder';
