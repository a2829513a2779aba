import type { RequestConfig } from '@/api/types';
import { emptyCartAction, removeOrderedPartAction } from '@/features/basket/actions';
import type { BasketCatalogue } from '@/features/basket/types';
import type { SuggestedOrderProduct } from '@/features/catalogue/types';
import type { Customer } from '@/features/session/types';
import { currentStoreId } from '@/state/currentStoreId';
import { mayHaveArrived } from '@/state/sending/sendOnce';
import type { OrderFacts } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { checkoutAction } from './actions';
import { noteOrder } from './monitoring';
import { orderFacts } from './orderFacts';
import { type OrderChoices, orderRequests } from './requestList';
import { sentOrders, soughtOrders } from './sentOrders';
import type { PlaceOrderResult } from './types';

/** An attempt to order, with what was posted. */
export interface Placement<Result = PlaceOrderResult> {
  result: Result;
  storeId: string;
  order: OrderFacts;
  /** The order is one of an earlier press, for which another way to pay or another note was chosen. */
  isAsFirstChosen: boolean;
  /** What the store could order. */
  catalogue: BasketCatalogue['products'];
  recommendations: SuggestedOrderProduct[];
  customer?: Customer;
}

interface Checkout extends OrderChoices {
  isBFFEnabled: boolean;
  isPaidBefore?: boolean;
}

/** Orders what the basket holds now; resolves nothing when that is nothing. */
export const placeOrderAction =
  (
    { isBFFEnabled, isPaidBefore, ...choices }: Checkout,
    config: RequestConfig,
  ): AppThunk<Promise<Placement | undefined>> =>
  async (dispatch, getState) => {
    const posted = getState();
    const request = orderRequests(posted, choices, isBFFEnabled);
    if (request.length === 0) return undefined;
    const facts = orderFacts(posted, { ...choices, isPaidBefore });
    const result = await dispatch(checkoutAction({ request, isBFFEnabled, isPaidBefore, facts }, config));
    noteOrder(result, posted);
    const order = (result.success && result.facts) || facts;
    return {
      result,
      storeId: config.sentFor.storeId,
      order,
      isAsFirstChosen: order.choices !== facts.choices,
      catalogue: posted.productCart.extraData.products,
      recommendations: posted.product.allSuggestedRecommendations,
      customer: posted.user.userDetail?.customers,
    };
  };

/** Whether the basket was ordered before, without an answer, and the order may have arrived. */
export const wasOrderedAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const sought = soughtOrders(orderRequests(getState(), {}, false), getState().productCart);
    return dispatch(mayHaveArrived(sentOrders, sought, config));
  };

/** Takes what became an order out of the basket, also after a sign-out: the basket waits for its store's next user. */
export const clearOrderedAction =
  ({ result, storeId }: Placement): AppThunk =>
  (dispatch, getState) => {
    const owner = currentStoreId(getState()) || getState().store.currentStoreId;
    if (!result.success || owner !== storeId) return;
    if (!result.missingPart) dispatch(emptyCartAction());
    else dispatch(removeOrderedPartAction(result.missingPart === 'External' ? 'Internal' : 'External'));
  };
