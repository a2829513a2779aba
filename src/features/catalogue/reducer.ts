export { productCategoriesReducer } from './categories/reducer';
export { productReducer } from './products/reducer';
export { promotionReducer } from './promotions/reducer';
export { searchReducer } from './search/reducer';
