/*
 * Takes a pending order through to its confirmation, or to a refusal that the screen can show.
 * useAttempt calls place, which waits for the opening load, applies the guards to an unpaid order
 * and hands it to submit. That sends it, clears what was ordered and reloads the credit before the
 * confirmation is built. useCheckout also runs passesGuards by itself, before the card view opens
 * and again before the card is authorised.
 */
import { useState } from 'react';

import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { Confirmation, PendingOrder } from '@/features/checkout/attempt';
import { type Obstacle, obstacleOf } from '@/features/checkout/delivery';
import { exceedsCreditLimit } from '@/features/checkout/payment';
import { writeBack } from '@/features/checkout/writeBack';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { note } from '@/features/orders/placing/monitoring';
import { clearOrderedAction, type Placement } from '@/features/orders/placing/placeOrder';
import { sentOrders } from '@/features/orders/placing/sentOrders';
import type { PlacedOrders, RefusedOrders } from '@/features/orders/placing/types';
import { isCreditBlocked } from '@/features/session/stores/credit';
import { useSentList } from '@/hooks/useSentList';
import { atMost, NEWS_WAIT } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { useAppStore } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

import { useCheckoutCredit } from './useCheckoutCredit';
import type { PaymentChoice } from './usePaymentChoice';

/** Why there is no order, where the screen has to say it. */
export type Refusal = { kind: Obstacle } | ({ kind: 'dailyLimit' } & NonNullable<RefusedOrders['dailyLimit']>);

interface Surroundings {
  whenLoaded(): Promise<void>;
  currentType: PaymentChoice['currentType'];
  optionOf: PaymentChoice['optionOf'];
  /** Only one part of a split basket became an order. */
  onPartLeft(): void;
}

/** From the guards to the confirmation. */
export function usePlacing({ whenLoaded, currentType, optionOf, onPartLeft }: Surroundings) {
  const { getState, dispatch } = useAppStore();
  const { handleOrderCheckout, wasOrdered, getConfirmOrderStepData } = useOrder();
  const { handleCreditBlock, warnsOfLimit } = useCheckoutCredit();
  const { handleSetSelectedCategoryType } = useProductCounter();
  const [refusal, setRefusal] = useState<Refusal>();
  useSentList(sentOrders);

  async function passesGuards(): Promise<boolean> {
    await whenLoaded();
    // Read after the wait, so that an estimate loaded meanwhile is the one judged.
    const kind = obstacleOf(getState().order.estimatedDeliveryDate);
    if (!kind) return true;
    if (kind === 'noDeliveryDate') {
      note({ placeOrderText: [InstrumentationKeys.PlaceOrderText, 'Estimated Delivery Date is missing.'] });
    }
    setRefusal({ kind });
    return false;
  }

  function confirmationOf({ result, order, isAsFirstChosen }: Placement<PlacedOrders>): Confirmation {
    // Taken from the store at the call, not from the render: submit has waited for the credit by
    // then, and isCreditBlock should judge the newest figures.
    const { order: latest, store } = getState();
    const { paymentType, deliveryDate, hasSplitRule } = order;
    // Only the estimated points are rounded down: 12.7 estimated and 5 from the order give 17.
    const steps = getConfirmOrderStepData({
      paymentDescription: paymentType && optionOf(paymentType).descriptionMessage,
      isPaidByCard: Boolean(order.isPaidByCard || result.isPaidByCard),
      isSplit: order.lines.length > 1,
      hasSplitRule,
      points: Math.floor(result.estimatedPoints) + order.points,
      deliveryDate,
      permission: store.currentStore.permissions,
    });
    // A blocked credit is enough by itself; going over the limit counts only where the warning
    // flag is on.
    const isCreditBlock =
      isCreditBlocked(latest.orderCredit) || (warnsOfLimit && exceedsCreditLimit(latest.orderCredit, order.amount));
    return { steps, isCreditBlock, isAsFirstChosen };
  }

  async function submit({ sentFor, ...choices }: PendingOrder) {
    // The payment type is asked for now, not at the press, since a credit block may have changed
    // the types on offer in between.
    const placement = await handleOrderCheckout({ ...choices, paymentType: currentType() });
    if (!placement) return undefined;
    const { result } = placement;
    // A refusal for the daily limit is the one outcome not written back; it sets the refusal below
    // instead.
    if (result.success || !result.dailyLimit) writeBack(placement);
    if (!result.success) {
      if (!result.dailyLimit) return undefined;
      setRefusal({ kind: 'dailyLimit', ...result.dailyLimit });
      return undefined;
    }

    // Looked at again after the answer, since the state may have changed while the order was under
    // way. The ordered goods are cleared either way, but the category and the credit are then left
    // alone.
    const isSameStore = isStillWanted({ sentFor }, getState());
    if (isSameStore && !result.missingPart) handleSetSelectedCategoryType();
    // Before any waiting: an app that is ended meanwhile must not come back with goods that are ordered.
    dispatch(clearOrderedAction(placement));
    if (isSameStore) await atMost(handleCreditBlock(), NEWS_WAIT);
    // An order with a missing part gets no confirmation: the checkout is left instead.
    if (!result.missingPart) return confirmationOf({ ...placement, result });
    onPartLeft();
    return undefined;
  }

  async function place(order: PendingOrder): Promise<Confirmation | undefined> {
    // Nothing that could stop the order comes after its card.
    const isPaid = order.stripePaymentObject || order.isPaidBefore;
    // A paid order waits for the same load, but no obstacle turns it back. An unpaid one ends here
    // with its refusal set.
    if (isPaid) await whenLoaded();
    else if (!(await passesGuards())) return undefined;
    if (!isStillWanted(order, getState())) return undefined;
    startCustomTimer(customData.PlaceOrder);
    // The timer stops on a failure too, and the rejection still reaches useAttempt, which then
    // sends 'notPlaced'.
    return submit(order).finally(() => stopCustomTimer(customData.PlaceOrder));
  }

  return { place, wasOrdered, passesGuards, refusal, closeRefusal: () => setRefusal(undefined) };
}
