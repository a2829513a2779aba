/*
 * Picks the first completed target that the user has not been told about and hands it out with two
 * ways to dismiss it. The Redux state supplies the targets and their load, while two local states
 * remember what this screen has dealt with. Dismissing one target brings up the next, or holds the
 * rest back until another load.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { views } from '@/config/routes/views';
import {
  getStoreExecutionTargetData,
  storeExecutionUpdateNotificationAction,
} from '@/features/activities/targets/storeExecution';
import { useBalanceLoader } from '@/features/points/hooks/useBalance';
import { displayConfirmationModal } from '@/features/storeExecution/rules';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** Announces the completed targets one after the other. */
export function useTargetCompleteModal() {
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const storeId = useAppSelector(state => state.store.currentStore.storeId);
  const completed = useAppSelector(state => state.activity.notifyUsersTargetsCompleted);
  const load = useAppSelector(state => state.activity.targetsLoad);
  const isGateOpen = useAppSelector(({ user, store, promotion }) =>
    displayConfirmationModal(user, { storeType: store.storeType, percent: promotion.welcomeDiscount?.percent }),
  );
  // Keeps a closed target from coming back while the store still holds its old notifyUserStatus.
  const [announced, setAnnounced] = useState<readonly string[]>([]);
  const [leftAt, setLeftAt] = useState<typeof load>();

  // The choice of a store loads its targets, but a resumed session chooses none.
  const loadTargets = useEffectEvent((storeId: string) => {
    const { targetsLoad } = getState().activity;
    // Two stores with targets held send nothing, a single store sends one call, and a load under
    // way is not doubled unless it is marked as failed.
    if (!targetsLoad || targetsLoad.hasFailed || (getState().store.stores.length === 1 && !targetsLoad.isLoading)) {
      dispatchApi(getStoreExecutionTargetData, { storeId });
    }
  });
  useEffect(() => {
    if (storeId) loadTargets(storeId);
  }, [storeId]);
  useAskAgain(
    useCallback(() => {
      if (storeId && getState().activity.targetsLoad?.hasFailed) dispatchApi(getStoreExecutionTargetData, { storeId });
    }, [storeId, getState, dispatchApi]),
  );

  // Loads are compared by identity. Before the first one both sides are undefined, so nothing is
  // due.
  const isDue = isGateOpen && load !== leftAt && !load?.isLoading;
  const targetData = isDue
    ? completed?.find(({ store }) => !store.notifyUserStatus && !announced.includes(store.id))
    : undefined;

  const loadBalance = useBalanceLoader();
  // What the target has earned is on the account by now.
  useLoad(targetData && loadBalance, { isQuiet: true });

  function closeConfirmationModal() {
    if (!targetData) return;
    const executionId = targetData.store.id;
    // With A and B completed, closing A makes the next render find B, without waiting for the
    // update sent below.
    setAnnounced([...announced, executionId]);
    dispatchApi(storeExecutionUpdateNotificationAction, { executionId, notifyUserStatus: true });
  }

  return {
    targetData,
    closeConfirmationModal,
    /** The other targets wait for the next load. */
    continueConfirmationModal() {
      // Closing comes first, as it marks the target on show; leftAt then holds back the others.
      closeConfirmationModal();
      setLeftAt(load);
      RedirectToView(views.pointsBreakdown);
    },
  };
}
