export { EasyOrders } from './EasyOrders';
