import { useEffect, useEffectEvent } from 'react';

import { useEnv } from '@/config/build';
import { getTrustArcDomain } from '@/config/byMarket/consentManager';
import { isProduction } from '@/config/environment';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { consentManager } from '@/platform/consent';
import { StorageService } from '@/state/storage/StorageService';
import { DateTime } from '@/utils/dateTime';
import { hasNewVersion } from '@/utils/versions';

/** In months, where the law lets consent run out. */
const consentLasts = 13;

/** Opens the consent manager unless the user's answer still holds. Resolves to what ends listening to it. */
async function initializeTrustArc(siteId: SiteId): Promise<(() => void) | undefined> {
  const domain = getTrustArcDomain(siteId);
  if (!domain) return;

  const now = DateTime();
  const expires = addFeatureForCountry(keysForFeatureAddition.trustArcExpiryFeature, siteId);
  const start = expires && StorageService.getLocalItem('trustArcAuthStartDate');
  const holds = start
    ? now.diff(DateTime(start), 'month') <= consentLasts
    : Object.keys((await consentManager.getConsentData()) ?? {}).length > 0;
  if (holds) return;

  consentManager.openCM(domain);
  if (!expires) return;
  return consentManager.listen(() => StorageService.setLocalItem('trustArcAuthStartDate', now.toString()));
}

/** Asks signed-out users what may be recorded about them, in the markets whose law wants it. */
export function useConsentManager(): void {
  const { API_SITE_ID, ENVIRONMENT, VERSION_NAME } = useEnv();
  const { Config_EnableTrustArc: isOn, Config_VersionNumber: newest } = useFeatureFlagHook();

  const start = useEffectEvent(async () => {
    // A live build waits until the remote configuration has reached its version.
    const isReleased = typeof newest === 'string' && hasNewVersion(VERSION_NAME, newest, true);
    return isOn && (isReleased || !isProduction(ENVIRONMENT)) ? initializeTrustArc(API_SITE_ID) : undefined;
  });

  useEffect(() => {
    let stopListening: (() => void) | undefined;
    start().then(
      stop => {
        stopListening = stop;
      },
      () => {}, // the app works without
    );
    return () => stopListening?.();
  }, []);
}
