import { API } from '@/api/callParams';
import { outcome } from '@/api/outcome';
import { ProductAPI } from '@/api/services/catalogue';
import type { RequestConfig } from '@/api/types';
import { DEPOSIT_PRODUCTS_CALL_API, FAVOURITE_PRODUCTS_ERROR } from '@/features/catalogue/actionTypes';
import { filterProductsByKey } from '@/features/catalogue/lists/selection';
import { sampleReturnableIds } from '@/features/catalogue/samples';
import { productIdsShape, productsShape, returnableShape } from '@/features/catalogue/shapes';
import type { DataSource, ProductsAnswer } from '@/features/catalogue/types';
import type { Id, OrderProduct, Product } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { filterSubCategories } from './derivedLists';

// Lists that one screen asks for and keeps to itself. Each loader resolves nothing when it fails.

export const getFavouriteProductsAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    const answer = await outcome(ProductAPI.getFavouriteProduct<ProductsAnswer>(config), productIdsShape);
    if (!isStillWanted(config, getState())) return undefined;
    if (answer.ok) return answer.data.products;
    dispatch({ type: FAVOURITE_PRODUCTS_ERROR, payload: answer.message });
    if (answer.rejected) dispatch(showOverlayAction());
    return undefined;
  };

/** The racks and crates that the store can hand back; an away-from-home store only those that it holds. */
export const getDepositAction =
  (_: object, config: RequestConfig): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    dispatch({ type: DEPOSIT_PRODUCTS_CALL_API });
    const answer = await outcome(ProductAPI.getDeposit<ProductsAnswer>(config), productsShape);
    if (!isStillWanted(config, getState())) return undefined;
    if (!answer.ok) {
      dispatch(showOverlayAction());
      return undefined;
    }
    const { products } = answer.data;
    return getState().store.currentStore.afhStore
      ? products.filter(({ price }) => Number(price?.depositQuantity) > 0)
      : products;
  };

interface ReturnsRequest extends DataSource {
  /** The catalogue, priced as returns. */
  productsData: readonly OrderProduct[];
}

function returnable({ productsData }: ReturnsRequest, externalIds: readonly Id[]) {
  const products = filterProductsByKey(productsData, 'externalId', externalIds);
  return { ...filterSubCategories(products), products };
}

/** The products that the store may give back, with their sub-categories and filters. */
export const getProductReturnsAction =
  (request: ReturnsRequest, config: RequestConfig): AppThunk<Promise<ReturnType<typeof returnable> | undefined>> =>
  async (dispatch, getState) => {
    if (request.type === API.IgnoreAPI) return returnable(request, sampleReturnableIds);
    const answer = await outcome(ProductAPI.getProductReturns<{ products?: Id[] | null }>(config), returnableShape);
    if (!isStillWanted(config, getState())) return undefined;
    if (answer.ok) return returnable(request, answer.data.products ?? []);
    dispatch(showOverlayAction());
    return undefined;
  };
