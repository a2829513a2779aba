export { AddAllToBasketModal } from './AddAllToBasketModal';
export { AddAllToBasketModalRootWrapper } from './AddAllToBasketModalRootWrapper';
