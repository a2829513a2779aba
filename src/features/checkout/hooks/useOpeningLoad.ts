import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isEstimateOver, obstacleOf } from '@/features/checkout/delivery';
import { totalsForPoints } from '@/features/checkout/points';
import { setDeliveryEstimate, updateDeliverEstimate } from '@/features/orders/deliveries';
import { useDeliveryEstimate } from '@/features/orders/hooks/useDeliveryEstimate';
import { orderRequests } from '@/features/orders/placing/requestList';
import type { DeliveryEstimate } from '@/features/orders/types';
import { session } from '@/features/session/session';
import { creditLoads } from '@/features/session/stores/creditLoads';
import { atMost } from '@/state/calls/atMost';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';
import type { RootState } from '@/state/types';
import { getEligibleDeliveryDate } from '@/utils/dates';

import { useCheckoutCredit } from './useCheckoutCredit';

const orderedDates = (state: RootState) =>
  orderRequests(state, {}, false).map(({ estimatedDeliveryDate }) => estimatedDeliveryDate);

/** Loads the delivery date and the points, and again after a silent sign-in, which empties the `order` slice. */
export function useOpeningLoad() {
  const { getState, dispatch } = useAppStore();
  const { getDeliveryEstimate, getDeliveryEstimatePoints } = useDeliveryEstimate();
  const { handleCreditBlock } = useCheckoutCredit();
  const hasDeliveryService = useFeatureIsOn(growthBookFeatureFlags.DELIVERY_ESTIMATE_BFF_ENABLED);
  const { isNotRequiredDeliveryDate } = useLocalFeatureFlag();
  const [isLoading, setLoading] = useState(true);
  /** Every sign-in, a silent one too, brings an answer of its own. */
  const signIn = useAppSelector(state => state.user.userData);
  const last = useRef<{ signIn: unknown; isRunning: boolean; end: Promise<void> }>(undefined);
  const dateLoadedAt = useRef(new Date());
  const lastEstimate = useRef<DeliveryEstimate>(undefined);
  /** Where a cut-off that has passed since has moved the order. */
  const [movedTo, setMovedTo] = useState<string>();

  async function chooseAmongDates(): Promise<void> {
    const eligible = () => getEligibleDeliveryDate(getState().order.estimatedDeliveryDates);
    if (!eligible()) {
      dispatch(setDeliveryEstimate(null));
      // Without a list, what the main API has stored after a 401 stays.
      if (!Array.isArray(await getDeliveryEstimate(true))) return;
    }
    dispatch(updateDeliverEstimate(eligible()));
  }

  /** A load that fails leaves no estimate: the one that stood before it stays. */
  async function loadDate(): Promise<void> {
    const begunAt = new Date();
    await atMost<unknown>(hasDeliveryService ? chooseAmongDates() : getDeliveryEstimate(false));
    const { estimatedDeliveryDate: estimate } = getState().order;
    if (estimate) {
      dateLoadedAt.current = begunAt;
      lastEstimate.current = estimate;
    } else if (lastEstimate.current) dispatch(setDeliveryEstimate(lastEstimate.current));
  }

  function load(withCredit: boolean) {
    const { internalTotalPrice, externalTotalPrice } = totalsForPoints(getState());
    const ids = getState().productCart.productsData.map(({ id, item }) => item?.id ?? id);
    const date = loadDate();
    const loads = Promise.all([
      // Nobody waits for a date that the order can do without.
      !isNotRequiredDeliveryDate && date,
      getDeliveryEstimatePoints(internalTotalPrice, externalTotalPrice, ids),
      withCredit && handleCreditBlock(),
    ]);
    return atMost(loads);
  }

  async function open(isAgain: boolean) {
    const begunFor = getState().user.userData;
    setLoading(true);
    startCustomTimer(customData.Checkout_API);
    await load(isAgain);
    // Once more and no further: the load itself may be what brings each new sign-in about.
    if (getState().user.userData !== begunFor && getState().user.loginstatus) await load(true);
    stopCustomTimer(customData.Checkout_API);
    last.current = { signIn: getState().user.userData, isRunning: false, end: Promise.resolve() };
    setLoading(false);
  }

  async function loadDateAgain() {
    const before = orderedDates(getState());
    setLoading(true);
    await loadDate();
    const moved = orderedDates(getState()).find((date, part) => before[part] && date !== before[part]);
    if (moved) setMovedTo(moved);
    setLoading(false);
  }

  function catchUp() {
    const { userData, loginstatus } = getState().user;
    const known = last.current;
    const isDue = !known || (!known.isRunning && known.signIn !== userData && loginstatus);
    if (isDue) last.current = { signIn: userData, isRunning: true, end: open(Boolean(known)) };
    return last.current?.end;
  }

  const onSignIn = useEffectEvent((_: unknown) => catchUp());
  useEffect(() => {
    onSignIn(signIn);
  }, [signIn]);

  // Whoever loads the dates anew takes the chosen one away.
  const dates = useAppSelector(state => state.order.estimatedDeliveryDates);
  useEffect(() => {
    const eligible = hasDeliveryService && getEligibleDeliveryDate(dates);
    if (eligible) dispatch(updateDeliverEstimate(eligible));
  }, [hasDeliveryService, dates, dispatch]);

  const hasError = useAppSelector(state => state.overlay.showOverlay);
  useEffect(() => {
    if (hasError) setLoading(false);
  }, [hasError]);

  return {
    isLoading,
    movedTo,
    /** Resolves when the state holds what the guards look at. What is missing or over is asked for again. */
    async whenLoaded(): Promise<void> {
      await session.runningRenewal();
      await catchUp();
      if (creditLoads.isAnyUnderWay()) await atMost(creditLoads.allEnded());
      const { estimatedDeliveryDate: estimate } = getState().order;
      if (obstacleOf(estimate) || isEstimateOver(estimate, dateLoadedAt.current)) await loadDateAgain();
    },
  };
}
