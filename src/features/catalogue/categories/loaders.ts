import { API } from '@/api/callParams';
import { outcome } from '@/api/outcome';
import { CategoriesAPI, ProductAPI } from '@/api/services/catalogue';
import type { RequestConfig } from '@/api/types';
import {
  PRODUCT_CATEGORIES_FAILURE,
  PRODUCT_CATEGORIES_RESET,
  PRODUCT_CATEGORIES_SUCCESS,
} from '@/features/catalogue/actionTypes';
import { categoriesConfigurationLoadedAction } from '@/features/catalogue/products/actions';
import { sampleRouteTypes } from '@/features/catalogue/samples';
import { categoriesShape, routeTypesShape } from '@/features/catalogue/shapes';
import type { Category, DataSource, RouteTypeCategory } from '@/features/catalogue/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';
import { hasDataStale } from '@/utils/staleness';

/** Loads the current store's route types. Resolves whether they came; a failure leaves those that stand. */
export const getCategoryList =
  ({ type }: DataSource, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (type === API.IgnoreAPI) {
      dispatch(categoriesConfigurationLoadedAction(sampleRouteTypes));
      return true;
    }
    const answer = await outcome(CategoriesAPI.getCategoryList<{ data: RouteTypeCategory[] }>(config), routeTypesShape);
    if (!isStillWanted(config, getState())) return false;
    if (answer.ok) dispatch(categoriesConfigurationLoadedAction(answer.data.data));
    return answer.ok;
  };

/** Loads the categories of the products service, unless the current store's are still fresh. Resolves whether they are there. */
export const getProductCategoryList =
  (request: { numMinutesToStale: number }, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { lastFetched, storeId } = getState().productCategories;
    if (storeId === config.STOREID && !hasDataStale(request, lastFetched)) return true;

    dispatch({ type: PRODUCT_CATEGORIES_RESET });
    const answer = await outcome(
      ProductAPI.getProductCategoryList<{ categories: Category[] }>(config),
      categoriesShape,
    );
    if (!isStillWanted(config, getState())) return false;
    if (!answer.ok) {
      dispatch({ type: PRODUCT_CATEGORIES_FAILURE });
      return false;
    }
    // While the catalogue loads, the priced products are the last store's; the filters are built again when it arrives.
    const { extraData, dataLoaded } = getState().productCart;
    const products = dataLoaded.formattedProductsLoaded ? extraData.formattedProducts : [];
    dispatch({
      type: PRODUCT_CATEGORIES_SUCCESS,
      payload: { categories: answer.data.categories, products, storeId: config.STOREID },
    });
    return true;
  };
