import type { CounterSettings } from '@/features/basket/counter';
import { listedLines } from '@/features/basket/lines/listedLines';
import { isBeverageOrder, routeTypeOf } from '@/features/basket/lines/oneOrder';
import type { ProductCartState } from '@/features/basket/types';
import type { StoreSplitRule } from '@/pricing/basket/types';
import type { RootState } from '@/state/types';
import { getEligibleDeliveryDate } from '@/utils/dates';

import { type MissedMinimum, minimumsOfCategory, minimumsOfStore, missedMinimum } from './minimumOrder';
import { type SuggestedProduct, suggestedProduct } from './suggestedProduct';

export interface CheckSettings extends CounterSettings {
  language: string;
  /** The delivery services name the minimum order. */
  hasDeliveryMinimum: boolean;
  /** Only the first order for a delivery has a minimum. */
  waivesLaterMinimums: boolean;
}

/** What the checks may have to wait for. Each tells the user of its own failure. */
interface CheckRequests {
  /** False when the prices did not come. */
  prices(): boolean | Promise<boolean>;
  deliveryEstimate(): Promise<unknown>;
  /** Null when that is not known. */
  isMinimumMetAlready(): Promise<boolean | null>;
}

export type BasketAlert =
  | { kind: 'giftsNotChosen' }
  | ({ kind: 'belowMinimum' } & MissedMinimum)
  | { kind: 'tooFewBeverages'; quantity: number };

export type CheckOutcome =
  BasketAlert | { kind: 'offer'; product: SuggestedProduct } | { kind: 'passed' } | { kind: 'ended' };

/** For a split rule that names none. */
const FEWEST_BEVERAGES = 4;

export const areGiftsChosen = ({ cartProducts }: ProductCartState) =>
  (cartProducts.freeProductsFromYList ?? []).every(offer => offer.selectedFreeProductsCount === offer.freeProductQty);

/** The quantity that the external warehouse asks for, when the basket holds some of its beverages but fewer. */
function missedBeverageQuantity({ splitOrderDetails }: ProductCartState, rule: StoreSplitRule) {
  const { isSplit, isExternal, externalBeveragesQuantityCount: held } = splitOrderDetails ?? {};
  if (!rule || isSplit || isExternal || !held) return undefined;
  const quantity = rule.hasMoreThanBeverage ?? FEWEST_BEVERAGES;
  return held < Number(quantity) ? quantity : undefined;
}

function deliveryMinimum({ order }: RootState) {
  const amount = Number.parseFloat(String(order.moa?.minAmount));
  return Number.isNaN(amount) ? undefined : amount;
}

function minimumMissedBy(state: RootState, { siteId, usesRouteTypes, hasDeliveryMinimum }: CheckSettings) {
  const { productCart: basket } = state;
  const minimums = usesRouteTypes
    ? minimumsOfCategory(routeTypeOf(basket.productsData), state.product.categoriesLoadedFromAPI)
    : minimumsOfStore(state.store.currentStore);
  const isOfBeverages = isBeverageOrder(basket, siteId);
  return missedMinimum({ ...basket, isOfBeverages }, minimums, hasDeliveryMinimum ? deliveryMinimum(state) : undefined);
}

const knowsNextDelivery = (state: RootState) =>
  Boolean(getEligibleDeliveryDate(state.order.estimatedDeliveryDates)) && deliveryMinimum(state) !== undefined;

/** The checks between the basket and the checkout, in their order. Each reads the state as it is when its turn comes. */
export async function wayToCheckout(
  getState: () => RootState,
  settings: CheckSettings,
  requests: CheckRequests,
): Promise<CheckOutcome> {
  // A kept basket shows before its promotions and its split rule are there.
  if (!(await requests.prices())) return { kind: 'ended' };
  if (!areGiftsChosen(getState().productCart)) return { kind: 'giftsNotChosen' };

  if (settings.hasDeliveryMinimum && !knowsNextDelivery(getState())) await requests.deliveryEstimate();
  const isMetAlready = settings.waivesLaterMinimums && (await requests.isMinimumMetAlready());

  const state = getState();
  // New prices or another store can have emptied it meanwhile.
  if (isMetAlready === null || listedLines(state.productCart.cartProducts).length === 0) return { kind: 'ended' };

  const missed = isMetAlready ? undefined : minimumMissedBy(state, settings);
  if (missed) return { kind: 'belowMinimum', ...missed };

  const quantity = missedBeverageQuantity(state.productCart, state.order.splitRule);
  if (quantity !== undefined) return { kind: 'tooFewBeverages', quantity };

  const product = suggestedProduct(state, settings);
  return product ? { kind: 'offer', product } : { kind: 'passed' };
}
