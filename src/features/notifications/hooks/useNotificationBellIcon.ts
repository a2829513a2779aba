/*
 * Feeds the bell with the store's unread count. The caller that passes callApi also keeps the
 * stored notifications up to date, with one load on mount and repeated ones after it. callApi is
 * read once, on mount, so a later change neither starts nor stops the repetition.
 */
import { useEffect, useEffectEvent } from 'react';

import { RecursiveAPICallTime } from '@/config/environment';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useNotifications } from '@/hooks/useNotifications';
import { unasked } from '@/state/calls/unasked';
import { useAppSelector } from '@/state/hooks';

export function useNotificationBellIcon({ callApi }: { callApi: boolean }) {
  const { RedirectToView } = useNavigate();
  const { getAllNotifications } = useNotifications();
  const unread = useAppSelector(state => state.global.unreadNotificationCount);

  const load = useEffectEvent(getAllNotifications);
  const isLoader = useEffectEvent(() => callApi);
  useEffect(() => {
    if (!isLoader()) return;
    let timer: ReturnType<typeof setInterval> | undefined;
    let isShown = true;
    // An unmount during the first load finds no timer to clear, so isShown keeps one from starting
    // afterwards.
    load().then(() => {
      if (isShown) timer = setInterval(() => unasked(load), RecursiveAPICallTime);
    });
    return () => {
      isShown = false;
      clearInterval(timer);
    };
  }, []);

  // The length counts the digits of the real number, not of the capped text: 1000 gives '99+' with
  // length 4.
  return {
    notificationCount: { count: unread > 99 ? '99+' : unread, length: String(unread).length },
    handleNotificationClick: () => RedirectToView(views.notificationList),
  };
}
