/*
 * Builds the plain action objects for the product state and joins their types in one union, along
 * with those of actions that are dispatched elsewhere as bare literals. The product reducer
 * switches on `type` and reads `payload` by it, so a creator's payload and the reducer's case have
 * to change together. Two creators do work of their own: one picks success or error by whether an
 * id is given, the other groups products by brand.
 */
import {
  type BRAND_ERROR,
  type BRAND_SUCCESS,
  CATEGORIES_CONFIGURATION_LOADED,
  type CATEGORIES_SUCCESS,
  type CLEAR_PRODUCT_STATE,
  type DEPOSIT_PRODUCTS_CALL_API,
  type FAVOURITE_PRODUCTS_ERROR,
  GET_FILTERED_PRODUCTS_SUCCESS,
  type HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
  type PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS,
  type PRODUCTS_FILTERS_BEVERAGES_SUCCESS,
  type PRODUCTS_FILTERS_SNACKS_SUCCESS,
  type PRODUCTS_FILTERS_SUCCESS,
  type SEE_DETAIL,
  SELECT_BRAND_PRODUCTS_ERROR,
  SELECT_BRAND_PRODUCTS_SUCCESS,
  SELECT_BRAND_SUCCESS,
  SET_TO_REDIRECT,
  type SUB_CATEGORIES_BEVERAGES_SUCCESS,
  type SUB_CATEGORIES_SNACKS_SUCCESS,
  type SUB_CATEGORIES_SUCCESS,
  SUGGESTED_ORDER_LOADER,
  SUGGESTED_ORDER_SUCCESS,
  type SUGGESTED_SKU_ERROR,
  type SUGGESTED_SKU_SUCCESS,
  USER_BRAND_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { groupsOf } from '@/features/catalogue/lists/categories';
import type {
  BrandEntry,
  CatalogueMetadata,
  Category,
  ProductFilterTable,
  RouteTypeCategory,
  SubCategory,
  SuggestedOrderProduct,
  SuggestedSkuSet,
} from '@/features/catalogue/types';
import type { Id, Product } from '@/pricing/products/types';

/**
 * The list replaces the stored one whole; a change of store empties it again in the reducer.
 */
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

/**
 * Changes the selected sub-category alone: unlike `fetchSelectedBrandProductsAction` it leaves
 * `selectedBrandProducts` as it was, and it has no branch for a missing id.
 */
export const selectedBrandAction = (subCategoryId: Id) => ({ type: SELECT_BRAND_SUCCESS, payload: subCategoryId });

/**
 * The payload keeps its wrapping object because the reducer unpacks `filteredProducts` from it.
 */
export const getFilteredProductsAction = (payload: { filteredProducts: Product[] }) => ({
  type: GET_FILTERED_PRODUCTS_SUCCESS,
  payload,
});

/**
 * Makes one brand entry for each group by `brandId`. Name and image come from the group's first
 * product, so that one decides where the products of a brand differ in them.
 */
export const fillterBrands = (products: readonly Product[]) => ({
  type: USER_BRAND_SUCCESS,
  payload: groupsOf(products, 'brandId').map(
    ({ id, first, members }): BrandEntry => ({
      brandId: id,
      brandName: first.brand,
      brandImage: first.brandImageUrl,
      products: members,
    }),
  ),
});

/**
 * Storing the lines also dates them: the reducer stamps `suggestedOrderDate` when it handles this
 * action.
 */
export const updateSuggestedOrderAction = (lines: SuggestedOrderProduct[]) => ({
  type: SUGGESTED_ORDER_SUCCESS,
  payload: lines,
});

/**
 * Turns `suggestedOrderLoading` off, not on; a products request or a deposit call is what turns it
 * on.
 */
export const handleSuggestedOrderLoader = () => ({ type: SUGGESTED_ORDER_LOADER });

/**
 * Given a union of action types, all of them share the payload, and a switch on `type` still
 * narrows to it.
 */
type With<Type, Payload> = { type: Type; payload: Payload };

/**
 * `ReturnType` distributes over the creators, so a new one needs only to be listed. The `With`
 * members describe literals such as the `CATEGORIES_SUCCESS` that `deriveLists` dispatches.
 */
export type ProductAction =
  | ReturnType<
      | typeof categoriesConfigurationLoadedAction
      | typeof setToRedirectAction
      | typeof fetchSelectedBrandProductsAction
      | typeof selectedBrandAction
      | typeof getFilteredProductsAction
      | typeof fillterBrands
      | typeof updateSuggestedOrderAction
      | typeof handleSuggestedOrderLoader
    >
  | { type: typeof DEPOSIT_PRODUCTS_CALL_API | typeof SEE_DETAIL | typeof CLEAR_PRODUCT_STATE }
  | With<typeof PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS, { metadata?: CatalogueMetadata | null }>
  | With<typeof CATEGORIES_SUCCESS, Category[]>
  | With<
      typeof SUB_CATEGORIES_SUCCESS | typeof SUB_CATEGORIES_SNACKS_SUCCESS | typeof SUB_CATEGORIES_BEVERAGES_SUCCESS,
      SubCategory[]
    >
  | With<
      | typeof PRODUCTS_FILTERS_SUCCESS
      | typeof PRODUCTS_FILTERS_SNACKS_SUCCESS
      | typeof PRODUCTS_FILTERS_BEVERAGES_SUCCESS,
      ProductFilterTable
    >
  | With<
      typeof HIGHLIGHTED_SUB_CATEGORIES_SUCCESS,
      { matchedSubCategories: SubCategory[]; displaySubCategories: { item: SubCategory }[] }
    >
  | With<typeof SUGGESTED_SKU_SUCCESS, SuggestedSkuSet>
  | With<typeof BRAND_SUCCESS, BrandEntry[]>
  | With<typeof SUGGESTED_SKU_ERROR | typeof FAVOURITE_PRODUCTS_ERROR | typeof BRAND_ERROR, string>;
