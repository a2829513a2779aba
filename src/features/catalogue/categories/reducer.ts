/*
 * Keeps the categories of the products service, the flat list of their sub-categories and the
 * product filters built from both. Categories and products may arrive in either order: a
 * categories load brings along the priced products already there, and a later product load builds
 * the filters again. The reducer also records when and for which store the categories came, which
 * getProductCategoryList reads to decide whether to load again.
 */
import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  PRODUCT_CATEGORIES_FAILURE,
  PRODUCT_CATEGORIES_RESET,
  PRODUCT_CATEGORIES_SUCCESS,
  PRODUCTS_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { createProductSubCategoryFilterData } from '@/features/catalogue/filters/filterGroups';
import { englishOf } from '@/features/catalogue/lists/sorting';
import type { Category, ProductCategoriesState } from '@/features/catalogue/types';
import type { ProductFacts } from '@/pricing/products/types';
import {
  LOGOUT_USER_SUCCESS,
  PRODUCTS_FORMATTED_SUCCESS,
  type SharedAction,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';

const noCategories: ProductCategoriesState = {
  categories: [],
  subCategories: [],
  productFilters: {},
  loading: false,
  lastFetched: 0,
  storeId: '',
};

interface LoadedCategories {
  categories: Category[];
  products: readonly ProductFacts[];
  storeId: string;
}

type CategoriesAction =
  | { type: typeof PRODUCT_CATEGORIES_RESET | typeof PRODUCT_CATEGORIES_FAILURE }
  | { type: typeof PRODUCT_CATEGORIES_SUCCESS; payload: LoadedCategories };

/**
 * Sub-categories without an English name are left out before the filters are built, so they appear
 * in neither; categories itself keeps them.
 */
function createCategoriesData({ categories, products }: LoadedCategories) {
  const subCategories = categories
    .flatMap(category => category.subCategories)
    .filter(({ subCategoryName }) => englishOf(subCategoryName))
    .map(({ subCategoryId, subCategoryName, subCategoryImageUrl }) => ({
      subCategoryId,
      subCategoryName,
      subCategoryImageUrl,
    }));
  return { categories, subCategories, productFilters: createProductSubCategoryFilterData(subCategories, products) };
}

/**
 * With no sub-categories or no products the same state object is returned, so the filters that
 * stand are kept and nothing renders again for it.
 */
const createProductFilters = (state: ProductCategoriesState, products: readonly ProductFacts[]) =>
  state.subCategories.length > 0 && products.length > 0
    ? { ...state, productFilters: createProductSubCategoryFilterData(state.subCategories, products) }
    : state;

/** The categories of a catalogue that the products service sends. */
export function productCategoriesReducer(
  state = noCategories,
  action: CategoriesAction | CatalogueAction | SharedAction,
): ProductCategoriesState {
  switch (action.type) {
    // Those that stand stay on the screen until new ones are there.
    case PRODUCT_CATEGORIES_RESET:
      // Only the flag changes here; lastFetched and storeId still describe the categories on show.
      return { ...state, loading: true };
    case PRODUCT_CATEGORIES_SUCCESS:
      // Replaces the whole state, so nothing of an earlier store's categories is left. lastFetched
      // and storeId belong together: the loader skips a request only if both fit.
      return {
        ...createCategoriesData(action.payload),
        loading: false,
        lastFetched: Date.now(),
        storeId: action.payload.storeId,
      };
    case PRODUCT_CATEGORIES_FAILURE:
    // A load that is still out will not be heard of.
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      // lastFetched stays as it was, so a failure does not make stale categories look fresh and
      // the next request tries again.
      return { ...state, loading: false };
    case PRODUCTS_SUCCESS:
      return createProductFilters(state, action.payload);
    case PRODUCTS_FORMATTED_SUCCESS:
      // Formatted products rebuild the filters only when they are marked isProductBff; otherwise
      // the state stays untouched.
      return action.payload.isProductBff ? createProductFilters(state, action.payload.products) : state;
    default:
      return state;
  }
}
