export { AddAllToBasketModal } from './AddAllToBasketModal';
