export { FloatingBagPopup } from './FloatingBagPopup';
