import { API } from '@/api/callParams';
import { outcome } from '@/api/outcome';
import { ProductAPI } from '@/api/services/catalogue';
import type { RequestConfig } from '@/api/types';
import { DEPOSIT_PRODUCTS_CALL_API, FAVOURITE_PRODUCTS_ERROR } from '@/features/catalogue/actionTypes';
import { sampleReturnableIds } from '@/features/catalogue/samples';
import { productIdsShape, productsShape, returnableShape } from '@/features/catalogue/shapes';
import type { DataSource, ProductsAnswer } from '@/features/catalogue/types';
import type { Id, Product } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

// Lists that one screen asks for and keeps to itself. Each loader resolves nothing when it fails.

export const getFavouriteProductsAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    const answer = await outcome(ProductAPI.getFavouriteProduct<ProductsAnswer>(config), productIdsShape, {
      products: [],
    });
    if (!isStillWanted(config, getState())) return undefined;
    if (answer.ok) return answer.data.products;
    dispatch({ type: FAVOURITE_PRODUCTS_ERROR, payload: answer.message });
    return undefined;
  };

/** The racks and crates that the store can hand back; an away-from-home store only those that it holds. */
export const getDepositAction =
  (_: object, config: RequestConfig): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    dispatch({ type: DEPOSIT_PRODUCTS_CALL_API });
    const answer = await outcome(ProductAPI.getDeposit<ProductsAnswer>(config), productsShape);
    if (!answer.ok || !isStillWanted(config, getState())) return undefined;
    const { products } = answer.data;
    return getState().store.currentStore.afhStore
      ? products.filter(({ price }) => Number(price?.depositQuantity) > 0)
      : products;
  };

/** The external ids of the products that the store may give back. */
export const getProductReturnsAction =
  ({ type }: DataSource, config: RequestConfig): AppThunk<Promise<readonly Id[] | undefined>> =>
  async (_dispatch, getState) => {
    if (type === API.IgnoreAPI) return sampleReturnableIds;
    const answer = await outcome(ProductAPI.getProductReturns<{ products?: Id[] | null }>(config), returnableShape, {});
    return answer.ok && isStillWanted(config, getState()) ? (answer.data.products ?? []) : undefined;
  };
