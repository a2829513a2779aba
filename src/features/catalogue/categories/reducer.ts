import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  PRODUCT_CATEGORIES_FAILURE,
  PRODUCT_CATEGORIES_RESET,
  PRODUCT_CATEGORIES_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { englishOf } from '@/features/catalogue/lists/sorting';
import type { Category, ProductCategoriesState } from '@/features/catalogue/types';
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

const noCategories: ProductCategoriesState = {
  categories: [],
  subCategories: [],
  loading: false,
  lastFetched: 0,
  storeId: '',
};

interface LoadedCategories {
  categories: Category[];
  storeId: string;
}

type CategoriesAction =
  | { type: typeof PRODUCT_CATEGORIES_RESET | typeof PRODUCT_CATEGORIES_FAILURE }
  | { type: typeof PRODUCT_CATEGORIES_SUCCESS; payload: LoadedCategories };

function createCategoriesData({ categories }: LoadedCategories) {
  const subCategories = categories
    .flatMap(category => category.subCategories)
    .filter(({ subCategoryName }) => englishOf(subCategoryName))
    .map(({ subCategoryId, subCategoryName, subCategoryImageUrl }) => ({
      subCategoryId,
      subCategoryName,
      subCategoryImageUrl,
    }));
  return { categories, subCategories };
}

/** The categories of a catalogue that the products service sends. */
export function productCategoriesReducer(
  state = noCategories,
  action: CategoriesAction | CatalogueAction | SharedAction,
): ProductCategoriesState {
  switch (action.type) {
    case PRODUCT_CATEGORIES_RESET:
      return { ...noCategories, loading: true };
    case PRODUCT_CATEGORIES_SUCCESS:
      return {
        ...createCategoriesData(action.payload),
        loading: false,
        lastFetched: Date.now(),
        storeId: action.payload.storeId,
      };
    case PRODUCT_CATEGORIES_FAILURE:
      return noCategories;
    // A load that is still out will not be heard of.
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      return { ...state, loading: false };
    default:
      return state;
  }
}
