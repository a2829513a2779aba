/*
 * Keeps the product state: the loaded products, the lists and filters to browse them by, the
 * user's selection, brands and suggestions. `changeOf` turns an action into just the fields it
 * sets, and `productReducer` lays these over the old state. Fields that a case does not name
 * therefore survive, and a case has to name each one it means to reset. Sub-categories and filters
 * are not worked out here but come in with actions of their own, after the products.
 */
import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  BRAND_SUCCESS,
  CATEGORIES_CONFIGURATION_LOADED,
  CATEGORIES_SUCCESS,
  CLEAR_PRODUCT_STATE,
  DEPOSIT_PRODUCTS_CALL_API,
  GET_FILTERED_PRODUCTS_SUCCESS,
  HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
  PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS,
  PRODUCTS_CALL_API,
  PRODUCTS_ERROR,
  PRODUCTS_FILTERS_BEVERAGES_SUCCESS,
  PRODUCTS_FILTERS_SNACKS_SUCCESS,
  PRODUCTS_FILTERS_SUCCESS,
  PRODUCTS_SUCCESS,
  SEE_DETAIL,
  SELECT_BRAND_PRODUCTS_SUCCESS,
  SELECT_BRAND_SUCCESS,
  SET_TO_REDIRECT,
  SUB_CATEGORIES_BEVERAGES_SUCCESS,
  SUB_CATEGORIES_SNACKS_SUCCESS,
  SUB_CATEGORIES_SUCCESS,
  SUGGESTED_ORDER_ERROR,
  SUGGESTED_ORDER_LOADER,
  SUGGESTED_ORDER_RECOMMENDATIONS,
  SUGGESTED_ORDER_RESET,
  SUGGESTED_ORDER_SUCCESS,
  SUGGESTED_SKU_SUCCESS,
  UPDATE_SELECTED_CATEGORY_TYPE,
  USER_BRAND_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type { CatalogueMetadata, ProductState } from '@/features/catalogue/types';
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import type { ProductAction } from './actions';

/**
 * Serves both as the first state and as the answer to `CLEAR_PRODUCT_STATE`. A new field has to be
 * given here too, or clearing would leave its old value in place. `mayHaveSuggestions` starts as
 * true because no answer has ruled them out yet.
 */
const noProducts: ProductState = {
  loading: false,
  hasFailed: false,
  products: [],
  depositsProduct: [],
  categories: null,
  allSubCategories: null,
  allProductFilters: {},
  snacksSubCategories: null,
  beveragesSubCategories: null,
  snacksProductFilters: {},
  beveragesProductFilters: {},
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
  mayHaveSuggestions: true,
  haveSuggestionsFailed: false,
  selectedCategoryType: null,
  selectedRouteTypeId: null,
  categoryTypeExpirationDate: null,
  needsToRedirect: false,
  suggestedOrder: [],
  suggestedOrderDate: null,
  suggestedOrderLoading: false,
  selectedSubCategoryId: null,
  selectedBrandProducts: null,
  allBrands: null,
  userBrands: null,
};

/**
 * Shared actions belong to the union because logout and a change of store are handled here as
 * well.
 */
type Action = CatalogueAction | ProductAction | SharedAction;

/**
 * Without metadata these fields are present but undefined, so spreading them still overwrites what
 * an earlier load left.
 */
const fieldsOf = (metadata: CatalogueMetadata | null | undefined) => ({
  allProductURL: metadata?.allProducts,
  snackProductImageURL: metadata?.snackImage,
  beverageProductImageURL: metadata?.beverageImage,
  productPointsEligibleCategory: metadata?.productPointsEligibleCategory,
  categoriesSortOrder: metadata?.displayCategory,
});

/** The fields that an action sets; nothing for one that sets none. */
function changeOf(state: ProductState, action: Action): Partial<ProductState> | undefined {
  switch (action.type) {
    case PRODUCTS_CALL_API:
      // The products go at once, while the lists derived from them stay until new ones arrive. The
      // end of the load does not end `suggestedOrderLoading`; `SUGGESTED_ORDER_LOADER` does that.
      return { loading: true, hasFailed: false, suggestedOrderLoading: true, products: [] };
    case DEPOSIT_PRODUCTS_CALL_API:
      // `loading` is the catalogue's own: the promotions wait for it.
      return { suggestedOrderLoading: true };
    case PRODUCTS_SUCCESS:
      // `hasFailed` is lifted here too, since a load that may replace the catalogue skips
      // `PRODUCTS_CALL_API`.
      return {
        ...fieldsOf(action.metadata),
        products: action.payload,
        depositsProduct: action.depositsProduct,
        loading: false,
        hasFailed: false,
      };
    case PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS:
      // `products` is left alone: on this path the priced products are sent in
      // `PRODUCTS_FORMATTED_SUCCESS`, which has no case here.
      return { ...fieldsOf(action.payload.metadata), loading: false, hasFailed: false };
    case PRODUCTS_ERROR:
      // The lists over the whole catalogue go with the products, as they would otherwise offer
      // what is no longer there.
      return {
        loading: false,
        hasFailed: true,
        products: [],
        depositsProduct: [],
        allProductFilters: {},
        categories: null,
        allBrands: null,
        userBrands: null,
        selectedSubCategoryId: null,
        selectedBrandProducts: null,
        allSubCategories: null,
      };
    // A load that is still out will not be heard of.
    case STORE_REPLACED:
      // `loading` has to be ended here because the dropped answer will not do it. The products
      // stay until the next request empties them. What the last store's answers said about
      // suggestions does not hold for the new one, so those flags start over.
      return {
        loading: false,
        hasFailed: false,
        mayHaveSuggestions: true,
        haveSuggestionsFailed: false,
        categoriesLoadedFromAPI: [],
        selectedRouteTypeId: null,
      };
    case LOGOUT_USER_SUCCESS:
      // Takes back only the marks of a running or failed load; the stored lists are left as they
      // are.
      return { loading: false, hasFailed: false, haveSuggestionsFailed: false };
    case CLEAR_PRODUCT_STATE:
      return noProducts;

    case CATEGORIES_SUCCESS:
      return { categories: action.payload, loading: false };
    case SUB_CATEGORIES_SUCCESS:
      return { allSubCategories: action.payload, loading: false };
    case SUB_CATEGORIES_SNACKS_SUCCESS:
      // Unlike the lists of the whole catalogue, those of snacks and beverages leave `loading`
      // alone.
      return { snacksSubCategories: action.payload };
    case SUB_CATEGORIES_BEVERAGES_SUCCESS:
      return { beveragesSubCategories: action.payload };
    case PRODUCTS_FILTERS_SUCCESS:
      return { allProductFilters: action.payload, loading: false };
    case PRODUCTS_FILTERS_SNACKS_SUCCESS:
      return { snacksProductFilters: action.payload };
    case PRODUCTS_FILTERS_BEVERAGES_SUCCESS:
      return { beveragesProductFilters: action.payload };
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
      // The date is the moment of the choice itself, and a falsy `categoryType` leaves none. A
      // payload without `routeTypeId` sets that field to undefined, so an earlier route type does
      // not outlive a new choice.
      return {
        selectedCategoryType: categoryType,
        selectedRouteTypeId: routeTypeId,
        categoryTypeExpirationDate: categoryType ? new Date().toISOString() : null,
      };
    }
    case SELECT_BRAND_PRODUCTS_SUCCESS:
      // The id 0 selects the very array in `state.products`, and the comparison is strict, so the
      // string '0' does not count. Another id, say 12, sets null until
      // `GET_FILTERED_PRODUCTS_SUCCESS` brings a list.
      return {
        selectedSubCategoryId: action.payload,
        selectedBrandProducts: action.payload === 0 ? state.products : null,
      };
    case SELECT_BRAND_SUCCESS:
      return { selectedSubCategoryId: action.payload };
    case GET_FILTERED_PRODUCTS_SUCCESS:
      return { selectedBrandProducts: action.payload.filteredProducts, loading: false };
    case USER_BRAND_SUCCESS:
      return { allBrands: action.payload, loading: false };
    case BRAND_SUCCESS:
      return { allBrands: action.payload };
    case SEE_DETAIL:
      return { loading: false };

    case SUGGESTED_SKU_SUCCESS:
      return { suggestedSKUs: action.payload };
    case SUGGESTED_ORDER_RESET:
      return { suggestedOrder: [], allSuggestedRecommendations: [] };
    case SUGGESTED_ORDER_RECOMMENDATIONS:
      // An empty list is an answer, not a failure: it sets `mayHaveSuggestions` to false and
      // clears the mark of an earlier failure.
      return {
        allSuggestedRecommendations: action.payload,
        mayHaveSuggestions: action.payload.length > 0,
        haveSuggestionsFailed: false,
      };
    case SUGGESTED_ORDER_ERROR:
      // Either way the old lines go. With `isAnswer` the suggestions are ruled out; without it the
      // failure is marked and `mayHaveSuggestions` keeps its value.
      return {
        suggestedOrder: [],
        suggestedOrderDate: null,
        ...(action.isAnswer ? { mayHaveSuggestions: false } : { haveSuggestionsFailed: true }),
      };
    case SUGGESTED_ORDER_SUCCESS:
      // The clock is read in the reducer, so handling the same action again gives another date.
      return { suggestedOrder: action.payload, suggestedOrderDate: new Date().toISOString() };
    case SUGGESTED_ORDER_LOADER:
      return { suggestedOrderLoading: false };
    default:
      // Redux offers each action to every combined reducer, so actions meant for others end up
      // here.
      return undefined;
  }
}

export function productReducer(state = noProducts, action: Action): ProductState {
  const change = changeOf(state, action);
  // Returning the same object for an action that sets nothing keeps the reference, by which
  // selectors and subscribers see that nothing changed. A handled action gives a new object even
  // if its values are equal to the old ones.
  return change ? { ...state, ...change } : state;
}
