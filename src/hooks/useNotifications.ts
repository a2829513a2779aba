import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useMemo } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { changeNotificationStatus, getAllNotificationAction } from '@/state/global/loaders';

import { useReduxApi } from './useReduxApi';

/** The notifications of the current store, from the service that keeps them for this market. */
export function useNotifications() {
  const { dispatchApi } = useReduxApi();
  const isWMRNotificationEnabled = useFeatureIsOn(growthBookFeatureFlags.BFF_WMR_NOTIFICATION);
  const { wmrNotifications } = useLocalFeatureFlag();

  return useMemo(() => {
    const switches = { isWMRNotificationEnabled, wmrNotifications };
    return {
      /** Resolves true when the list is in the store. */
      getAllNotifications: () => dispatchApi(getAllNotificationAction, switches),

      /** Resolves whether the notification counts as read now; the list knows it after its next load. */
      async markRead(notificationID: string | number): Promise<boolean> {
        const answer = await dispatchApi(changeNotificationStatus, { ...switches, notificationID });
        return !!answer && !!(answer.data?.success || answer.data?.status);
      },
    };
  }, [dispatchApi, isWMRNotificationEnabled, wmrNotifications]);
}
