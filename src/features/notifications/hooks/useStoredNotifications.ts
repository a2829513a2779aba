import { useEffect, useEffectEvent } from 'react';

import { useGlobal } from '@/hooks/useGlobal';
import { useNotifications } from '@/hooks/useNotifications';
import { useAppSelector } from '@/state/hooks';

/** The current store's notifications by day. A screen that opens without any loads them first. */
export function useStoredNotifications() {
  const { getAllNotifications } = useNotifications();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const days = useAppSelector(state => state.global.notificationData);

  const loadMissing = useEffectEvent(async () => {
    if (days.length > 0) return;
    handleLoadingStart();
    await getAllNotifications();
    handleLoadingStop();
  });
  useEffect(() => {
    loadMissing();
  }, []);

  return days;
}
