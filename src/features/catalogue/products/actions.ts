import {
  CATEGORIES_CONFIGURATION_LOADED,
  type CATEGORIES_SUCCESS,
  type CLEAR_PRODUCT_STATE,
  type FAVOURITE_PRODUCTS_ERROR,
  type HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
  type PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS,
  SELECT_BRAND_PRODUCTS_ERROR,
  SELECT_BRAND_PRODUCTS_SUCCESS,
  SET_TO_REDIRECT,
  type SUB_CATEGORIES_BEVERAGES_SUCCESS,
  type SUB_CATEGORIES_SNACKS_SUCCESS,
  type SUB_CATEGORIES_SUCCESS,
  type SUGGESTED_SKU_ERROR,
  type SUGGESTED_SKU_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type {
  CatalogueMetadata,
  Category,
  RouteTypeCategory,
  SubCategory,
  SuggestedSkuSet,
} from '@/features/catalogue/types';
import type { Id } from '@/pricing/products/types';

export const categoriesConfigurationLoadedAction = (categories: RouteTypeCategory[]) => ({
  type: CATEGORIES_CONFIGURATION_LOADED,
  payload: categories,
});

/** Whether the order tab is to open the catalogue of a route type when the user arrives. */
export const setToRedirectAction = (redirects: boolean) => ({ type: SET_TO_REDIRECT, payload: redirects });

/** The sub-category 0 stands for all products. */
export const fetchSelectedBrandProductsAction = (subCategoryId: Id | null | undefined) =>
  subCategoryId == null
    ? { type: SELECT_BRAND_PRODUCTS_ERROR, payload: [] }
    : { type: SELECT_BRAND_PRODUCTS_SUCCESS, payload: subCategoryId };

type With<Type, Payload> = { type: Type; payload: Payload };

export type ProductAction =
  | ReturnType<
      typeof categoriesConfigurationLoadedAction | typeof setToRedirectAction | typeof fetchSelectedBrandProductsAction
    >
  | { type: typeof CLEAR_PRODUCT_STATE }
  | With<typeof PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS, { metadata?: CatalogueMetadata | null }>
  | With<typeof CATEGORIES_SUCCESS, Category[]>
  | With<
      typeof SUB_CATEGORIES_SUCCESS | typeof SUB_CATEGORIES_SNACKS_SUCCESS | typeof SUB_CATEGORIES_BEVERAGES_SUCCESS,
      SubCategory[]
    >
  | With<
      typeof HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
      { matchedSubCategories: SubCategory[]; displaySubCategories: { item: SubCategory }[] }
    >
  | With<typeof SUGGESTED_SKU_SUCCESS, SuggestedSkuSet>
  | With<typeof SUGGESTED_SKU_ERROR | typeof FAVOURITE_PRODUCTS_ERROR, string>;
