export { EasyOrderDetail } from './EasyOrderDetail';
