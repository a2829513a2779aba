import { CHANGE_CURRENT_STORE, LOGOUT_USER_SUCCESS, type SharedAction } from '@/state/sharedActionTypes';

import type { CatalogueAction } from './actions';
import type { ProductCategoriesState, ProductState, PromotionState, SearchState } from './types';

const noProducts: ProductState = {
  loading: false,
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

export const productReducer = (state = noProducts, _action: SharedAction | CatalogueAction): ProductState => state;

const noCategories: ProductCategoriesState = {
  categories: [],
  subCategories: [],
  productFilters: {},
  loading: false,
  lastFetched: 0,
  storeId: '',
};

export const productCategoriesReducer = (state = noCategories, _action: SharedAction): ProductCategoriesState => state;

const noPromotions: PromotionState = {
  loading: false,
  promotions: [],
  promotionRules: {},
  allPromotionFilters: {},
  promotionFilters: [],
  promotionProducts: [],
  allPromotionalProducts: [],
  welcomeDiscount: null,
};

export function promotionReducer(state = noPromotions, action: SharedAction): PromotionState {
  const isOver = action.type === LOGOUT_USER_SUCCESS || action.type === CHANGE_CURRENT_STORE;
  return isOver ? { ...state, welcomeDiscount: null } : state;
}

const noSearch: SearchState = {
  loading: false,
  searchedProductList: [],
  searchedList: [],
  searchedNotificationList: [],
  searchText: '',
  recentSearchText: '',
};

export const searchReducer = (state = noSearch, _action: SharedAction): SearchState => state;
