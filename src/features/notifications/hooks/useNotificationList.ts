/*
 * Joins the stored notifications with the filter sheet for the list screen. The stored days pass
 * through the applied filter, and the total and the flags derive from that result, so they agree
 * with what is listed. Gestures on the sheet become events for one reducer, which holds both the
 * open choices and the applied ones.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useReducer, useState } from 'react';

import { views } from '@/config/routes/views';
import { filterSheet, newFilterSheet } from '@/features/notifications/filterSheet';
import type { FilterUpdate } from '@/filters/filterTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useNotifications } from '@/hooks/useNotifications';
import { fetchFilteredNotifications, getTotalNotificationCount } from '@/state/notifications/notificationGroups';
import { NOTIFICATION_STATE } from '@/state/notifications/notificationTypes';

import { useStoredNotifications } from './useStoredNotifications';

/** Choices that were not applied go once the sheet is out of sight. */
const sheetLeavesAfter = 500;

export function useNotificationList() {
  const navigation = useNavigation();
  const { GoBack, RedirectToView } = useNavigate();
  const texts = useTranslate();
  const { getAllNotifications } = useNotifications();
  const { days: stored, loadState } = useStoredNotifications();
  const tellOfFailure = useTellOfFailure();
  // The texts seed the first state only; a later change of them does not rebuild the sheet's
  // groups through this call.
  const [{ applied, ...sheet }, tell] = useReducer(filterSheet, texts, newFilterSheet);
  const [fetchNotification, setFetchNotification] = useState(false);

  // Without an applied filter the stored array itself is passed on, so it keeps its identity
  // between loads.
  const days = useMemo(
    () => (applied ? fetchFilteredNotifications(stored, applied.state, applied.sort) : stored),
    [stored, applied],
  );

  return {
    Translate: texts.Translate,
    NotificationTranslation: texts.NotificationTranslation,
    days,
    loadState,
    totalNotificationCount: getTotalNotificationCount(days),
    isNotificationsFiltered: applied !== undefined,
    showBadgeCount: applied !== undefined && applied.state !== NOTIFICATION_STATE.ALL,

    fetchNotification,
    // Reloads everything from the back end whatever the filter is; the memo above then filters the
    // new days. A falsy result is reported to the user, and the old list stays in view meanwhile.
    async handlePullToRefresh() {
      setFetchNotification(true);
      if (!(await getAllNotifications())) tellOfFailure();
      setFetchNotification(false);
    },

    /** After a tapped push message there may be no tabs to go back to. */
    leave() {
      if (navigation.getState()?.routes.some(({ name }) => name === views.MainTab)) GoBack();
      else RedirectToView(views.MainTab);
    },

    onShowFilterModal: () => tell({ type: 'opened' }),
    sheet: {
      visible: sheet.isOpen,
      filterArray: sheet.groups,
      isClearDisabled: !sheet.canClear,
      isSubmitDisabled: !sheet.canShow,
      updateFilterArray: (update: FilterUpdate) => tell({ type: 'updated', update }),
      onToggleExpand: (index: number) => tell({ type: 'toggled', index }),
      onClearAll: () => tell({ type: 'cleared' }),
      onShowResult: () => tell({ type: 'shown' }),
      onCloseFilterModal() {
        tell({ type: 'closed' });
        // The backup read here belongs to the render that made this handler, so it is the one from
        // before 'closed' was told. With an empty backup there is nothing to undo and no timer
        // starts.
        if (sheet.backup.length > 0) setTimeout(() => tell({ type: 'undone' }), sheetLeavesAfter);
      },
    },
  };
}
