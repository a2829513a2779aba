export { EstimatedDelivery } from './EstimatedDelivery';
