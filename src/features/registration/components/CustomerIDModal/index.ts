export { CustomerIDModal } from './CustomerIDModal';
