/*
 * Makes the plain actions that `promotionReducer` stores. Two of the creators pass on what the
 * caller has worked out; the third derives filter data from two lists before the action is made.
 * All of them run synchronously and load nothing, so they can be dispatched without a thunk.
 */
import {
  GET_FILTERED_PROMOTION_SUCCESS,
  type PROMOTION_SUCCESS,
  PROMOTIONS_FILTERS_SUCCESS,
  PROMOTIONS_PRODUCT_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { createProductSubCategoryFilterData } from '@/features/catalogue/filters/filterGroups';
import type { SubCategory } from '@/features/catalogue/types';
import type { ProductFilterGroup } from '@/filters/filterTypes';
import type { OrderProduct } from '@/pricing/products/types';
import type { PromotionRule } from '@/pricing/promotions/types';

export const setFilterPromotionsAction = (payload: {
  filteredPromotionProducts: OrderProduct[];
  promotionFiltersSelected: ProductFilterGroup[];
}) => ({ type: GET_FILTERED_PROMOTION_SUCCESS, payload });

export const setPromotionProductsAction = (products: OrderProduct[]) => ({
  type: PROMOTIONS_PRODUCT_SUCCESS,
  payload: products,
});

/**
 * The filter data is computed right here, so the caller must already hold both lists.
 */
export const fetchSelectedPromotionsFiltersAction = (lists: {
  allSubCategories: readonly SubCategory[];
  allProducts: readonly OrderProduct[];
}) => ({
  type: PROMOTIONS_FILTERS_SUCCESS,
  payload: createProductSubCategoryFilterData(lists.allSubCategories, lists.allProducts),
});

/**
 * `PROMOTION_SUCCESS` has no creator above; it is listed so that the reducer can narrow its
 * payload to rules.
 */
export type PromotionAction =
  | ReturnType<
      typeof setFilterPromotionsAction | typeof setPromotionProductsAction | typeof fetchSelectedPromotionsFiltersAction
    >
  | { type: typeof PROMOTION_SUCCESS; payload: PromotionRule[] };
