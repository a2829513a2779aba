import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isUnderWay, type PendingOrder } from '@/features/checkout/attempt';
import type { CardPayment } from '@/features/orders/placing/types';
import { useGoBackHandler } from '@/hooks/navigation/useNavigate';
import { recorder } from '@/platform/recorder';
import { requestConfig } from '@/state/calls/requestConfig';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';
import type { RootState } from '@/state/types';

import { useAttempt } from './useAttempt';
import { useMovedDelivery } from './useMovedDelivery';
import { useOpeningLoad } from './useOpeningLoad';
import { usePaymentChoice } from './usePaymentChoice';
import { usePlacing } from './usePlacing';
import { useWaysOut } from './useWaysOut';

/** What the basket's checks have let through. New prices do not change it, nor the order that they bring. */
function checkedContent(state: RootState): string {
  const { productsData, depositData = [], productReturns = [] } = state.productCart;
  const lines = [productsData, depositData, productReturns].map(list =>
    list.map(line => `${line.id} ${line.quantity}`).sort(),
  );
  return JSON.stringify([currentStoreId(state), lines]);
}

export function useCheckout(isCreditOrderWarning: boolean) {
  const navigation = useNavigation();
  const { getState, subscribe } = useAppStore();
  const { isLoading: isOpening, movedTo, whenLoaded } = useOpeningLoad();
  const { paysByCard, currentType, optionOf, ...payment } = usePaymentChoice(isCreditOrderWarning);
  const { leave, ...waysOut } = useWaysOut();
  const { place, wasOrdered, passesGuards, ...placing } = usePlacing({
    whenLoaded,
    currentType,
    optionOf,
    onPartLeft: leave,
  });
  const { attempt, send, currentAttempt } = useAttempt(place);
  const [isCardViewOpen, setCardViewOpen] = useState(false);
  const isOrderSplit = useAppSelector(state => Boolean(state.productCart.splitOrderDetails?.isSplit));

  const confirmation = attempt.kind === 'confirmed' ? attempt.confirmation : undefined;
  const isLoading = !confirmation && (isOpening || isUnderWay(attempt));
  useMovedDelivery({ isLoading, isConfirmed: Boolean(confirmation), movedTo });

  useEffect(() => {
    if (confirmation) recorder.event('screen_view', { screen_name: 'OrderConfirmation' });
  }, [confirmation]);

  // By a listener: a hidden tab is not drawn again.
  useEffect(() => {
    const checked = checkedContent(getState());
    return subscribe(() => {
      if (currentAttempt().kind === 'idle' && checkedContent(getState()) !== checked) leave();
    });
  }, [getState, subscribe, currentAttempt, leave]);

  function onBackClick(): void {
    if (currentAttempt().kind !== 'idle') return;
    if (isCardViewOpen) {
      setCardViewOpen(false);
      return;
    }
    leave();
  }

  useGoBackHandler(() => {
    if (!navigation.isFocused()) return false;
    onBackClick();
    return true;
  });

  const pending = (): PendingOrder => ({
    sentFor: requestConfig(getState()).sentFor,
    orderNote: isOrderSplit ? undefined : getState().productCart.orderNote,
  });

  return {
    ...payment,
    ...waysOut,
    ...placing,
    leave,
    isOrderSplit,
    isLoading,
    confirmation,
    placeOrderDisabled: attempt.kind !== 'idle',
    isCardViewOpen,
    onBackClick,

    async handlePlaceOrder(): Promise<void> {
      if (isOrderSplit || !paysByCard) send({ type: 'pressed', order: pending() });
      // Before the card, or money would be held for an order that can't be placed.
      else if (await passesGuards()) setCardViewOpen(true);
    },

    /**
     * Authorises at most once for each attempt, and orders what that has paid for. An order that got no answer is
     * looked for first: the card must not be held for it again. Nor for one that can't be placed any more, since to type
     * a card takes its time.
     */
    async payAndOrder(authorise: () => Promise<CardPayment | undefined>): Promise<void> {
      const order = pending();
      if (!send({ type: 'pay' })) return;
      const isPaidBefore = await wasOrdered();
      const stripePaymentObject = !isPaidBefore && (await passesGuards()) ? await authorise() : undefined;
      const isPaid = isPaidBefore || stripePaymentObject;
      send(isPaid ? { type: 'paid', order: { ...order, stripePaymentObject, isPaidBefore } } : { type: 'notPaid' });
    },
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
