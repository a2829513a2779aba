/*
 * Selects the stored days for rendering and loads them only when the store holds none.
 */
import { useCallback } from 'react';

import { useLoad } from '@/hooks/loading/useLoad';
import { useGlobal } from '@/hooks/useGlobal';
import { useNotifications } from '@/hooks/useNotifications';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** The current store's notifications by day. A screen that opens without any loads them first. */
export function useStoredNotifications() {
  const { getState } = useAppStore();
  const { getAllNotifications } = useNotifications();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const days = useAppSelector(state => state.global.notificationData);

  const { loadState } = useLoad(
    useCallback(async () => {
      // Read at load time rather than taken from days, so the callback does not change with each
      // load. Notifications already there count as a successful load, with no call and no loading
      // sign.
      if (getState().global.notificationData.length > 0) return true;
      handleLoadingStart();
      const isStored = await getAllNotifications();
      handleLoadingStop();
      return isStored;
    }, [getState, getAllNotifications, handleLoadingStart, handleLoadingStop]),
  );

  return { days, loadState };
}
