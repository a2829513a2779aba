export { ProductDiscountLabels } from './ProductDiscountLabels';
