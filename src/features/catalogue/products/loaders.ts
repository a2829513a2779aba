/*
 * Loads products and brands over the API and turns the answers into actions.
 * `getAllProductsAction` stores products without prices and derives the lists to browse by, while
 * `getAllProductsBFFAction` stores them priced, together with their promotions. Both take the same
 * course: announce the request, await a checked answer, drop it if it is no longer wanted or the
 * present catalogue is kept, then store either the failure or the products.
 */
import { outcome } from '@/api/outcome';
import { ProductAPI } from '@/api/services/catalogue';
import { anyList } from '@/api/shapes';
import type { ApiOutcome, RequestConfig } from '@/api/types';
import { ProductType } from '@/config/constants/orders';
import { permissions } from '@/config/constants/stores';
import { marketOf } from '@/config/markets';
import { productsFailed, productsLoaded, productsRequested, promotionsBound } from '@/features/catalogue/actions';
import { BRAND_ERROR, BRAND_SUCCESS, PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS } from '@/features/catalogue/actionTypes';
import { cleanupPromotion } from '@/features/catalogue/promotions/loaders';
import { isKept, type Replacement } from '@/features/catalogue/replacement';
import { productIdsShape, productsShape } from '@/features/catalogue/shapes';
import type { BrandEntry, InventoryEntry, ProductsAnswer } from '@/features/catalogue/types';
import { isWelcomeDiscountFlowExecutedAction } from '@/features/session/account/popups';
import type { PricedProduct } from '@/pricing/products/localisedProduct';
import type { Product, ProductFacts } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showFailureAction } from '@/state/popups/overlay';
import { PRODUCTS_FORMATTED_SUCCESS } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';
import { nextTask } from '@/utils/nextTask';

import { deriveLists, highlightSubCategories } from './derivedLists';
import { pricedByService } from './pricing';

/**
 * Stands in when a failed answer has no message text.
 */
const noProducts = 'Failed to fetch products.';

/**
 * An id of 0 passes, null and undefined do not. Products that fail this are listed by neither
 * loader.
 */
const hasSubCategory = ({ subCategoryId }: ProductFacts) => subCategoryId != null;

/** Without an answer nothing counts as sold out. */
async function getInventory(config: RequestConfig): Promise<InventoryEntry[]> {
  // The other address is set on a copy, so the caller's `config` stays as it was for the
  // `isStillWanted` check after the wait.
  const call = ProductAPI.getInventory<{ products: InventoryEntry[] }>({ ...config, API_URL: config.API_URL_V1 });
  const answer = await outcome(call, productIdsShape);
  return answer.ok ? answer.data.products : [];
}

function withStock(products: Product[], inventory: readonly InventoryEntry[]): Product[] {
  // Ids are compared as strings, so that 12 in one answer and '12' in the other still meet.
  const soldOut = new Set(inventory.filter(({ outStock }) => outStock).map(({ id }) => String(id)));
  // Each product gets a new `outStock`: one that the inventory does not name becomes false,
  // whatever was sent with it.
  return products.map(product => ({ ...product, outStock: soldOut.has(String(product.id)) }));
}

/** Parsing, checking and listing a large catalogue take long: each is a task of its own. */
async function checkedProducts<Sent>(call: Promise<ApiOutcome<ProductsAnswer<Sent>>>) {
  // `finally` passes the answer or the failure on, but only once `nextTask` is through, so the
  // check does not start in the same task as the parsing.
  const answer = await outcome(call.finally(nextTask), productsShape);
  // The second pause parts the check from the filtering and dispatching that the caller does next.
  await nextTask();
  return answer;
}

interface ProductsRequest extends Replacement {
  /** What the store may buy. */
  categoryType?: string;
  /**
   * Moves deposit products out of the list and into `depositsProduct`. When it is unset, no
   * product counts as a deposit.
   */
  isAfhStore?: boolean;
  isProductBff?: boolean;
}

/** Loads the current store's products, which the device is to price. Resolves them, nothing when the load fails. */
export const getAllProductsAction =
  (
    { isAfhStore, mayReplace, ...request }: ProductsRequest,
    config: RequestConfig,
  ): AppThunk<Promise<Product[] | undefined>> =>
  async (dispatch, getState) => {
    // A load that repeats a failed one tells of no other failure.
    const isRepeated = getState().product.hasFailed;
    // The request empties the products and turns `loading` on. A load that may replace the
    // catalogue skips it, so the present products stay until the answer is here.
    if (!mayReplace) dispatch(productsRequested());
    const isCE = getState().store.storeType === permissions.CE;
    // The second version of the API leaves the stock to the inventory.
    const asksInventory = marketOf(config.API_SITE_ID) !== 'Mexico' && config.API_URL === config.API_URL_V2;
    // Both calls go out together. Where no inventory is asked for, `inventory` is false and the
    // `outStock` that was sent stays; a failed inventory call gives an empty list instead, which
    // sets it to false on each product.
    const [answer, inventory] = await Promise.all([
      checkedProducts(ProductAPI.getProduct<ProductsAnswer>(config)),
      asksInventory && getInventory(config),
    ]);
    // The state is read anew because it may have changed during the wait. A dropped answer
    // dispatches nothing, not even a failure.
    if (!isStillWanted(config, getState()) || isKept({ mayReplace }, answer)) return undefined;
    if (!answer.ok) {
      dispatch(productsFailed(answer.message || noProducts));
      if (!isRepeated) dispatch(showFailureAction(answer));
      return undefined;
    }

    const { products: sent, metadata } = answer.data;
    const isDeposit = ({ productType }: Product) => isAfhStore && productType === ProductType.DEPOSIT;
    const listed = sent.filter(product => !isDeposit(product) && hasSubCategory(product));
    const products = inventory ? withStock(listed, inventory) : listed;
    dispatch(productsLoaded(products, { depositsProduct: sent.filter(isDeposit), metadata, isCE }));
    // `request` still carries `categoryType` and `isProductBff`, which decide how far
    // `deriveLists` goes and into which parts it splits.
    dispatch(deriveLists({ ...request, products, metadata, siteId: config.API_SITE_ID }));
    return products;
  };

/**
 * Loads the current store's products from the products service, priced and with their promotions. Resolves whether they
 * came.
 */
export const getAllProductsBFFAction =
  (
    { freeGoodRewardFlag = false, mayReplace }: Replacement & { freeGoodRewardFlag?: boolean },
    config: RequestConfig,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Has to be read before the request is announced, which clears `hasFailed`; read later, it
    // would let a repeated failure show its message again.
    const isRepeated = getState().product.hasFailed;
    if (!mayReplace) dispatch(productsRequested());
    const answer = await checkedProducts(ProductAPI.getProductBFF<ProductsAnswer<PricedProduct>>({}, config));
    if (!isStillWanted(config, getState()) || isKept({ mayReplace }, answer)) return false;
    if (!answer.ok) {
      cleanupPromotion(dispatch);
      dispatch(productsFailed(answer.message || noProducts));
      if (!isRepeated) dispatch(showFailureAction(answer));
      return false;
    }

    const { products, metadata } = answer.data;
    // Language and flags are those at the time of the answer, not of the request.
    const { catalogue, promotions } = pricedByService(products.filter(hasSubCategory), getState(), freeGoodRewardFlag);
    dispatch(promotionsBound(promotions));
    // Brings the metadata to the product state and ends its `loading`; the priced products travel
    // in the next action.
    dispatch({ type: PRODUCTS_ALL_PRODUCTS_URLS_SUCCESS, payload: { metadata } });
    dispatch({ type: PRODUCTS_FORMATTED_SUCCESS, payload: catalogue });
    dispatch(highlightSubCategories(catalogue.products, metadata));
    dispatch(isWelcomeDiscountFlowExecutedAction(true));
    return true;
  };

export const getBrandAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The product reducer has no case for `BRAND_ERROR`, so after a failure the brands already
    // stored remain.
    const answer = await outcome(ProductAPI.getBrand<BrandEntry[]>(config), anyList);
    if (!isStillWanted(config, getState())) return;
    dispatch(
      answer.ok ? { type: BRAND_SUCCESS, payload: answer.data } : { type: BRAND_ERROR, payload: answer.message },
    );
  };
