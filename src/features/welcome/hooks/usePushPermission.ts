import { useState } from 'react';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { links } from '@/platform/links';
import { notifiesUnasked } from '@/platform/pushPermission';
import { StorageService } from '@/state/storage/StorageService';

/** New Zealand asks before the first message where the system does not. */
export function usePushPermission() {
  const market = marketOf(useEnv().API_SITE_ID);
  const [showPNPermission, setShown] = useState(
    () => market === 'NewZealand' && notifiesUnasked() && !StorageService.getLocalItem('firstTimeInstall'),
  );

  async function pushNotifPermission(answer: 'allow' | 'dontAllow'): Promise<void> {
    setShown(false);
    await StorageService.setLocalItem('firstTimeInstall', 'true');
    // The app can't take the permission away from itself.
    if (answer === 'dontAllow') await links.openSettings();
  }

  return { showPNPermission, pushNotifPermission };
}
