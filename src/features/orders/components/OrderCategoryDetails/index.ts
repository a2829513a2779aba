export { type CategoryDetails, OrderCategoryDetails } from './OrderCategoryDetails';
