export { SubCategoryContainer } from './SubCategoryContainer';
