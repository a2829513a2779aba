/*
 * Turns an answered order into a record of what became of its suggestions, and sends that record
 * through `track`. The placement is first boiled down to a flat list of actions, and an empty list
 * ends the work before anything is sent. The outcome is kept only in the instrumentation's user
 * data: the message id when the record was taken, an error text otherwise. A throw on the way
 * lands there too.
 */
import * as v from 'valibot';

import { useEnv } from '@/config/build';
import { getAppRegion } from '@/config/byMarket/appRegion';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { constants } from '@/config/constants/account';
import type { Placement } from '@/features/orders/placing/placeOrder';
import { isIPhone } from '@/platform/isIPhone';
import { getOrderIdWithData } from '@/pricing/basket/warehouses';
import { setUserData } from '@/state/instrumentation';
import { accessToken } from '@/state/storage/accessToken';
import { prepareActions } from '@/writeback/record/actions';
import { getUserId, prepareWriteBackRequest } from '@/writeback/record/record';
import { utcNow } from '@/writeback/service/utcNow';
import { type TrackResult, track } from '@/writeback/track';

function prepareWriteBackActions({ result, order, recommendations, ...placement }: Placement) {
  // A failed result gives no ids at all, so both fall back to '', just as when a successful one
  // lacks them.
  const { internalOrderIds = '', externalOrderIds = '' } = result.success ? result : {};
  // Foods come first and beverages second. Without a second list `beverages` is undefined and
  // `isSplit` false; the mere presence of the list, even an empty one, makes it true.
  const [foods = [], beverages] = order.lines;
  const basket = { productsData: foods, splitOrderDetails: { foods, beverages, isSplit: Boolean(beverages) } };
  const rule = order.hasSplitRule ? {} : null;
  // One product with a `displayRank` marks its whole order as suggested. The comparison with null
  // lets rank 0 count, which a plain truth test would drop.
  const orders = getOrderIdWithData(rule, basket, internalOrderIds, externalOrderIds).map(each => ({
    ...each,
    isSuggested: Boolean(each.products?.some(({ displayRank }) => displayRank != null)),
  }));
  // An order that was found later can have taken the last pieces of a product.
  const ordered = new Set(order.lines.flat().map(({ item }) => item?.externalId));
  // Changed entries are copies, so the placement's own catalogue keeps its flags. Without a
  // catalogue the value stays undefined.
  const catalogue = placement.catalogue?.map(each =>
    each.outStock && ordered.has(each.externalId) ? { ...each, outStock: false } : each,
  );
  return {
    actions: orders.flatMap(({ products, orderId, isSuggested }) =>
      prepareActions(catalogue, products, recommendations, orderId, isSuggested),
    ),
    IsSoAdded: orders.some(({ isSuggested }) => isSuggested),
  };
}

/**
 * Accepts a list whose first entry has a text message, whatever follows it. An empty list does not
 * match, so `errors[0]` can be read after the check.
 */
const errorsShape = v.looseTuple([v.object({ message: v.string() })]);

function monitor(result: TrackResult, messageId: string) {
  // A result that is no object, or is not ok, leaves `answer` undefined and so ends in the general
  // error text below.
  const answer = typeof result === 'object' && result.ok ? result : undefined;
  if (answer?.data.createRecommendationB2BWB) setUserData(InstrumentationKeys.ARmessageId, messageId);
  else {
    const errors = answer?.errors;
    setUserData(InstrumentationKeys.ARerror, v.is(errorsShape, errors) ? errors[0].message : 'error in result');
  }
}

/** Tells the maker what an answered order, placed or not, did with the suggested order. It never rejects. */
export async function writeBack(placement: Placement): Promise<void> {
  try {
    const { actions, IsSoAdded } = prepareWriteBackActions(placement);
    if (actions.length === 0) return;
    const env = useEnv();
    // Without a suggested order the list is empty, and `batchId` is then undefined.
    const suggestions = IsSoAdded ? placement.recommendations : [];
    const input = {
      version: env.APP_RUNTIME_VERSION,
      channel: constants.Mobile,
      userId: getUserId(placement.customer),
      batchId: suggestions[0]?.batchId,
      storeId: placement.storeId,
      siteId: env.API_SITE_ID,
      agent: isIPhone() ? 'ios' : 'android',
      currentDateTime: utcNow(),
      originalRecommendation: suggestions,
    };
    const record = prepareWriteBackRequest(input, actions);
    const market = getAppRegion(env.API_SITE_ID);
    // The await has to stay inside the try: a rejected `track` is then noted as an error instead
    // of reaching the caller.
    monitor(
      await track(record, env.APP_RUNTIME_KEY, true, accessToken.get(), market, env.APP_RUNTIME_ENV),
      record.messageId,
    );
  } catch {
    setUserData(InstrumentationKeys.ARerror, 'error');
  }
}
