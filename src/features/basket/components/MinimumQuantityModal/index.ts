export { MinimumQuantityModal } from './MinimumQuantityModal';
