/*
 * Carries a press on the checkout button through to its outcome. The check, the adding of an
 * offered product and the refusal of an offer are steps that each yield an outcome: once runs the
 * step, knowingCredit may hold the outcome back until the credit is known, and show then stores it
 * or opens the checkout. Waits go through waitFor, which drives isChecking. The store is read
 * afresh through getState, since it can change during a wait.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';

import { views } from '@/config/routes/views';
import { settleBasketAction } from '@/features/basket/actions';
import type { SuggestedProduct } from '@/features/basket/checks/suggestedProduct';
import {
  areGiftsChosen,
  type CheckOutcome,
  type CheckSettings,
  wayToCheckout,
} from '@/features/basket/checks/wayToCheckout';
import { useCreditExcess } from '@/features/basket/hooks/useCreditExcess';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { canCheckOut } from '@/features/basket/totals/credit';
import { CatalogueContext } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { useDeliveryEstimate } from '@/features/orders/hooks/useDeliveryEstimate';
import { creditLoads } from '@/features/session/stores/creditLoads';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useWaiting } from '@/hooks/timing/useWaiting';
import { atMost } from '@/state/calls/atMost';
import { useAppStore } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

/**
 * Outcomes that stay on the screen. A pass navigates and an end shows nothing, so neither is ever
 * stored.
 */
type Shown = Exclude<CheckOutcome, { kind: 'passed' | 'ended' }>;

/** Awaits what the checks ask for, and shows their outcome: an alert, an offer, or the checkout. */
export function useWayToCheckout(settings: CheckSettings) {
  const { getState, dispatch } = useAppStore();
  const catalogue = useContext(CatalogueContext);
  const navigation = useNavigation();
  const { RedirectToView } = useNavigate();
  const { getDeliveryEstimate, getDeliveryOrderCriteriaMet } = useDeliveryEstimate();
  const { addProducts } = useProductCounter();
  const excessOf = useCreditExcess();
  const { isWaiting, waitFor } = useWaiting();
  const [shown, setShown] = useState<Shown>();
  // A ref rather than state, because a second press can come before the next render and must see
  // the mark at once.
  const isBusy = useRef(false);

  function show(outcome: CheckOutcome) {
    // The checkout takes no note of the connection: the popup that tells of its loss would lie over it for ever.
    const isOffline = outcome.kind === 'passed' && !getState().global.isInternetConnected;
    // The user may have left the screen during a wait. The outcome is then dropped like an end:
    // what was shown is cleared and nothing opens.
    const isEnd = outcome.kind === 'ended' || isOffline || !navigation.isFocused();
    setShown(isEnd || outcome.kind === 'passed' ? undefined : outcome);
    if (!isEnd && outcome.kind === 'passed')
      RedirectToView(views.checkout, { isCreditOrderWarning: excessOf(getState()).warning });
  }

  // False when no catalogue loader is mounted. Data that is ready gives true at once, without the
  // loader; otherwise the answer is that of prepareForOrder.
  function prices() {
    const loading = catalogue.current;
    if (!loading) return false;
    return loading.isReadyForOrder() || waitFor(loading.prepareForOrder());
  }

  /** What the checkout offers follows from the credit, which can be on its way, and so does whether there is one. */
  async function knowingCredit(outcome: CheckOutcome): Promise<CheckOutcome> {
    // An alert or an offer doesn't depend on the credit, so only a pass is held back.
    if (outcome.kind !== 'passed' || !creditLoads.isAnyUnderWay()) return outcome;
    setShown(undefined); // the loader comes in place of an offer
    await waitFor(atMost(creditLoads.allEnded()));
    // Read after the wait, so that canCheckOut judges by the credit that has just arrived. If it
    // refuses, the press ends without an alert.
    const { store, order } = getState();
    const isOpen = canCheckOut({ store: store.currentStore, credit: order.orderCredit, siteId: settings.siteId });
    return isOpen ? outcome : { kind: 'ended' };
  }

  /** A second press must neither ask again nor add the product twice. */
  async function once(step: () => CheckOutcome | Promise<CheckOutcome>) {
    if (isBusy.current) return;
    isBusy.current = true;
    // The mark is taken off even when a step throws; otherwise one failure would leave the button
    // without effect until the screen is mounted anew.
    try {
      show(await knowingCredit(await step()));
    } finally {
      isBusy.current = false;
    }
  }

  async function check() {
    startCustomTimer(customData.Basket);
    // A change that still waits is settled before wayToCheckout reads the basket.
    if (getState().productCart.waitingChange) dispatch(settleBasketAction());
    // These are handed over as functions, so none of the requests starts unless the checks call
    // for it.
    const outcome = await wayToCheckout(getState, settings, {
      prices,
      deliveryEstimate: () => waitFor(atMost(getDeliveryEstimate(true))),
      isMinimumMetAlready: () => waitFor(getDeliveryOrderCriteriaMet()),
    });
    stopCustomTimer(customData.Basket);
    return outcome;
  }

  // The two texts are split off, and the rest goes into the basket as the product. Of the checks
  // only the one on gifts is repeated afterwards, because the larger basket can have earned a new
  // choice.
  async function add(
    { skuDesc: _, productDescription: __, ...product }: SuggestedProduct,
    quantity: number,
  ): Promise<CheckOutcome> {
    addProducts({ products: [{ id: product.id, product, quantity }] });
    return { kind: areGiftsChosen(getState().productCart) ? 'passed' : 'giftsNotChosen' };
  }

  // One stored outcome feeds two fields: an offer fills suggestedSKU, any other kind fills alert.
  // The two are therefore never set together.
  return {
    isChecking: isWaiting,
    alert: shown?.kind === 'offer' ? undefined : shown,
    suggestedSKU: shown?.kind === 'offer' ? shown.product : undefined,
    onCheckoutValidation: () => once(check),
    addProductsToCart: (product: SuggestedProduct, quantity: number) => once(() => add(product, quantity)),
    // Turning the offer down counts as a pass, so it leads on to the checkout and not back to the
    // basket.
    hideSuggestedSKUModal: () => once(() => ({ kind: 'passed' })),
    hideAlert: () => setShown(undefined),
  };
}
