import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  CATEGORIES_CONFIGURATION_LOADED,
  CATEGORIES_SUCCESS,
  CLEAR_PRODUCT_STATE,
  HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
  PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS,
  PRODUCTS_CALL_API,
  PRODUCTS_ERROR,
  PRODUCTS_SUCCESS,
  SELECT_BRAND_PRODUCTS_SUCCESS,
  SET_TO_REDIRECT,
  SUB_CATEGORIES_BEVERAGES_SUCCESS,
  SUB_CATEGORIES_SNACKS_SUCCESS,
  SUB_CATEGORIES_SUCCESS,
  SUGGESTED_ORDER_RECOMMENDATIONS,
  SUGGESTED_ORDER_RESET,
  SUGGESTED_SKU_SUCCESS,
  UPDATE_SELECTED_CATEGORY_TYPE,
} from '@/features/catalogue/actionTypes';
import type { CatalogueMetadata, ProductState } from '@/features/catalogue/types';
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import type { ProductAction } from './actions';

const noProducts: ProductState = {
  loading: false,
  hasFailed: false,
  products: [],
  depositsProduct: [],
  categories: null,
  allSubCategories: null,
  snacksSubCategories: null,
  beveragesSubCategories: null,
  allHighlightedSubCategories: null,
  displayHighlightedSubCategories: [],
  allProductURL: null,
  snackProductImageURL: null,
  beverageProductImageURL: null,
  productPointsEligibleCategory: '',
  categoriesSortOrder: null,
  categoriesLoadedFromAPI: [],
  suggestedSKUs: null,
  allSuggestedRecommendations: [],
  selectedCategoryType: null,
  selectedRouteTypeId: null,
  categoryTypeExpirationDate: null,
  needsToRedirect: false,
  selectedSubCategoryId: null,
};

type Action = CatalogueAction | ProductAction | SharedAction;

const fieldsOf = (metadata: CatalogueMetadata | null | undefined) => ({
  allProductURL: metadata?.allProducts,
  snackProductImageURL: metadata?.snackImage,
  beverageProductImageURL: metadata?.beverageImage,
  productPointsEligibleCategory: metadata?.productPointsEligibleCategory,
  categoriesSortOrder: metadata?.displayCategory,
});

/** The fields that an action sets; nothing for one that sets none. */
function changeOf(action: Action): Partial<ProductState> | undefined {
  switch (action.type) {
    case PRODUCTS_CALL_API:
      return { loading: true, hasFailed: false, products: [] };
    case PRODUCTS_SUCCESS:
      return {
        ...fieldsOf(action.metadata),
        products: action.payload,
        depositsProduct: action.depositsProduct,
        loading: false,
      };
    case PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS:
      return { ...fieldsOf(action.payload.metadata), loading: false };
    case PRODUCTS_ERROR:
      return {
        loading: false,
        hasFailed: true,
        products: [],
        depositsProduct: [],
        categories: null,
        selectedSubCategoryId: null,
        allSubCategories: null,
      };
    // A load that is still out will not be heard of.
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      return { loading: false };
    case CLEAR_PRODUCT_STATE:
      return noProducts;

    case CATEGORIES_SUCCESS:
      return { categories: action.payload, loading: false };
    case SUB_CATEGORIES_SUCCESS:
      return { allSubCategories: action.payload, loading: false };
    case SUB_CATEGORIES_SNACKS_SUCCESS:
      return { snacksSubCategories: action.payload };
    case SUB_CATEGORIES_BEVERAGES_SUCCESS:
      return { beveragesSubCategories: action.payload };
    case HIGHLIGHTED_SUB_CATEGORIES_SUCCESS:
      return {
        allHighlightedSubCategories: action.payload.matchedSubCategories,
        displayHighlightedSubCategories: action.payload.displaySubCategories,
      };
    case CATEGORIES_CONFIGURATION_LOADED:
      return { categoriesLoadedFromAPI: action.payload };

    case SET_TO_REDIRECT:
      return { needsToRedirect: action.payload };
    case UPDATE_SELECTED_CATEGORY_TYPE: {
      const { categoryType, routeTypeId } = action.payload;
      return {
        selectedCategoryType: categoryType,
        selectedRouteTypeId: routeTypeId,
        categoryTypeExpirationDate: categoryType ? new Date().toISOString() : null,
      };
    }
    case SELECT_BRAND_PRODUCTS_SUCCESS:
      return { selectedSubCategoryId: action.payload };

    case SUGGESTED_SKU_SUCCESS:
      return { suggestedSKUs: action.payload };
    case SUGGESTED_ORDER_RESET:
      return { allSuggestedRecommendations: [] };
    case SUGGESTED_ORDER_RECOMMENDATIONS:
      return { allSuggestedRecommendations: action.payload };
    default:
      return undefined;
  }
}

export function productReducer(state = noProducts, action: Action): ProductState {
  const change = changeOf(action);
  return change ? { ...state, ...change } : state;
}
