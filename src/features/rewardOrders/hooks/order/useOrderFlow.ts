/*
 * Drives a reward order from placing to payment and its end. An event goes through tell to
 * orderFlow, which answers with the next state and a list of tasks; perform carries these out and
 * tells their results back as new events. The current state lives both in React state, for
 * drawing, and in a ref, for deciding. Effects around this resume a reserved order, guard the page
 * during payment and limit how long a payment page may load.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useOrder } from '@/features/orders/hooks/useOrder';
import { endOf } from '@/features/orders/placing/reservedOrder';
import { createdReward, sentRewardOrders } from '@/features/orders/placing/sentOrders';
import { noteErrors } from '@/features/rewardOrders/order/monitoring';
import { type OrderEvent, type OrderState, type OrderTask, orderFlow } from '@/features/rewardOrders/order/orderFlow';
import type { PlaceRewardOrderParams } from '@/features/rewardOrders/types';
import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useRewardCart } from '@/features/rewards/hooks/useRewardCart';
import { useRewardLoader } from '@/features/rewards/hooks/useRewardLoader';
import { useUser } from '@/features/session/hooks/useUser';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useSentList } from '@/hooks/useSentList';
import { addReasonToStay, PageSight, WindowsOfPage } from '@/platform/window';
import { atMost, NEWS_WAIT } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { openCatalogue } from './exits';

/** A page that never loads must not keep the loader over the way back. */
const longestPageWait = 20_000;

/** Runs `orderFlow`: performs its tasks and tells it what came of them. */
export function useOrderFlow(reserved: PlaceRewardOrderParams['reserved']) {
  const page = useContext(WindowsOfPage);
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { handleRewardOrderCheckout, handleGetOrderDetail, handleUpdateRewardOrder } = useOrder();
  const { handleGetUserDetail } = useUser();
  const { handleEmptyCart } = useRewardCart();
  const { getAllRewards } = useRewardLoader();
  const storeId = useAppSelector(currentStoreId);
  useSentList(sentRewardOrders);
  const [state, setState] = useState<OrderState>({ step: 'editing' });
  // A second tap or message may come before the first one has been drawn.
  const latest = useRef(state);

  // Tasks that bring news end in a nested tell, so whatever follows from that news is done before
  // the outer turn's remaining tasks.
  async function perform(task: OrderTask): Promise<unknown> {
    switch (task.type) {
      case 'place': {
        const { vendorId, soldTo, termsAccepted, beneficiary, ...destination } = task.choices;
        // Taken before the call goes out, so that afterwards it can be compared with the sign-in
        // of that moment.
        const { sentFor } = requestConfig(getState());
        const outcome = await handleRewardOrderCheckout(vendorId, soldTo, termsAccepted, beneficiary, destination);
        // Needs an explicit false: a missing outcome is no refusal. A refusal that belongs to an
        // earlier sign-in is not shown to the present one.
        const isRefused = outcome?.success === false && isStillWanted({ sentFor }, getState(), 'signIn');
        // A session that was renewed meanwhile can have opened the tabs anew, without this screen and its popup.
        if (isRefused && page?.areGone) dispatch(showOverlayAction());
        return tell({ type: 'answered', outcome });
      }
      case 'reloadAccount':
        // The wait has a limit, so a slow account cannot hold back the order's outcome, which is
        // passed on unchanged.
        await atMost(handleGetUserDetail(), NEWS_WAIT);
        return tell({ type: 'accountReloaded', outcome: task.outcome });
      case 'readBack': {
        const { orderNumber } = task;
        const answer = await handleGetOrderDetail({ orderNumber });
        // A failed call and an empty list both leave order undefined, and the event then carries
        // neither detail nor paid.
        const order = answer.success ? answer.data.orders?.[0] : undefined;
        const end = order && endOf(order);
        // Puts a paid order into the shape of a placing response, so an order found by reading
        // back can be treated like one just answered.
        const paid = order && end === 'paid' ? { Internal: [createdReward(order)] } : undefined;
        // Nobody pays for an order that has ended.
        return tell({ type: 'readBack', orderNumber, detail: end === 'cancelled' ? undefined : order, paid });
      }
      case 'update': {
        const isTold = await handleUpdateRewardOrder(task, task.payment);
        // The overlay is for a paid order whose update did not get through. A failed update of an
        // unpaid order stays silent.
        return task.isPaid && !isTold && dispatch(showOverlayAction());
      }
      case 'noteErrors':
        return noteErrors(task.response, task.orderNumber);
      case 'emptyBag':
        return handleEmptyCart();
      case 'reloadPoints':
        // Without a store id no call is made.
        return storeId && dispatchApi(getRewardPointsAction, { storeId });
      case 'reloadCatalogue':
        // The user hears of the order, and the catalogue tells of itself when it is seen.
        return getAllRewards({ request: defaultRewardsRequest, isQuiet: true });
      case 'openCatalogue':
        return openCatalogue();
    }
  }

  async function tell(event: OrderEvent): Promise<void> {
    const turn = orderFlow(latest.current, event);
    // Set before the tasks run, so an event told from inside a task starts from this turn's state
    // and not from the one last drawn.
    latest.current = turn.state;
    setState(turn.state);
    // One at a time and in the order given, since a task may depend on what an earlier one
    // changed. A task that throws ends the turn, and the rest are not run.
    for (const task of turn.tasks) await perform(task);
  }

  const resume = useEffectEvent(() => reserved && tell({ type: 'resumed', ...reserved }));
  // Runs on mount alone, so a reserved order passed in later is not resumed.
  useEffect(() => void resume(), []);

  useAwaitedAnswer(state.step === 'placing');
  // The bank's code comes in another app. Who goes on to another page stays for nothing.
  const isInSight = useContext(PageSight) !== 'hidden';
  const isPaying = state.step === 'paying' && isInSight;
  // What addReasonToStay returns serves as the cleanup, so the reason goes when the payment ends,
  // the page is hidden or the screen unmounts.
  useEffect(() => (isPaying ? addReasonToStay(false) : undefined), [isPaying]);
  const isPageLoading = state.step === 'paying' && state.isPageLoading;
  const stopWaiting = useEffectEvent(() => tell({ type: 'pageWaitEnded' }));
  // The timer starts with the loading and is cleared when that ends or the screen goes.
  // stopWaiting is an effect event and no dependency, so other renders do not start the 20 seconds
  // again.
  useEffect(() => {
    if (!isPageLoading) return;
    const timer = setTimeout(stopWaiting, longestPageWait);
    return () => clearTimeout(timer);
  }, [isPageLoading]);

  // Once the payment page has loaded, or the wait for it has ended, this is false although the
  // step is still paying.
  return { state, tell, isBusy: state.step === 'placing' || isPageLoading };
}
