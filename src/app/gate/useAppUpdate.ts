/*
 * Decides at the start whether the user must update, and gives the gate its state and the handler
 * of its button. The check loads the flags, stops there unless they force updates, and then asks
 * the shop and compares versions. Either of the two is enough to require an update. A failure on
 * the way lets the user in, so a broken service can't lock the app.
 */
import { useEffect, useRef, useState } from 'react';

import { useEnv } from '@/config/build';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { featureFlagViews } from '@/config/flags/remoteFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { newerVersionInStore } from '@/platform/appUpdate';
import { isIPhone } from '@/platform/isIPhone';
import { links } from '@/platform/links';
import { getFeatureFlagAction } from '@/state/global/loaders';
import { inTime } from '@/utils/inTime';

import { isNewerVersion } from './isNewerVersion';

/**
 * The shop's address exists only in the `needed` state, so it can't be read before the check has
 * asked for an update.
 */
type Update = { kind: 'checking' } | { kind: 'none' } | { kind: 'needed'; storeUrl: unknown };

/** Checks once whether this version of the app may still be used. */
export function useAppUpdate() {
  const { dispatchApi } = useReduxApi();
  const { getFlagValue } = useFeatureFlagHook();
  const { VERSION_NAME } = useEnv();
  const [update, setUpdate] = useState<Update>({ kind: 'checking' });
  // Keeps the check to one run although the effect runs again when a dependency changes, such as
  // getFlagValue. A ref does this without another render.
  const started = useRef(false);

  useEffect(() => {
    if (started.current) return;
    started.current = true;

    async function check(): Promise<Update> {
      const flags = await dispatchApi(getFeatureFlagAction);
      // Forcing needs a value of exactly true. Missing flags, or any other value, end the check
      // here without asking the shop.
      if (!flags || getFlagValue(featureFlagViews.Config_ForceAppUpdate, flags, false) !== true)
        return { kind: 'none' };
      const newest = getFlagValue(featureFlagViews.Config_VersionNumber, flags);
      // A shop that fails or takes too long counts as having nothing newer, and the version from
      // the flags still decides.
      const isInStore = await inTime(newerVersionInStore(), AppLaunchAPITimeoutTime).catch(() => false);
      // With 1.2.9 installed and 1.2.10 in the flags this is true even if the shop said no.
      const needed = isInStore || isNewerVersion(newest, VERSION_NAME);
      const storeLink = isIPhone() ? 'Config_AppStoreLink' : 'Config_PlayStoreLink';
      return needed
        ? { kind: 'needed', storeUrl: getFlagValue(featureFlagViews[storeLink], flags, false) }
        : { kind: 'none' };
    }

    // The second handler catches what the check throws; without it the state would stay `checking`
    // and the loader would never go.
    check().then(setUpdate, () => setUpdate({ kind: 'none' }));
  }, [dispatchApi, getFlagValue, VERSION_NAME]);

  return {
    loading: update.kind === 'checking',
    showUpdatePopUp: update.kind === 'needed',
    // Leaves the state as it is, so someone who comes back from the shop without updating still
    // finds the popup.
    handleConfirmUpdatePopup() {
      if (update.kind === 'needed' && typeof update.storeUrl === 'string') links.open(update.storeUrl);
    },
  };
}
