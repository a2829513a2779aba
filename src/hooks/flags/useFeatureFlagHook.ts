/*
 * Joins the market's flags from the store with one GrowthBook feature and hands them out as a
 * single record. The list in the store feeds both the ready-made flags and getFlagValue, and a
 * changed list gives a new record.
 */
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { type FeatureFlagList, readFlag } from '@/config/flags/remoteFlags';
import { useReduxApi } from '@/hooks/useReduxApi';
import { getFeatureFlagAction } from '@/state/global/loaders';
import { useAppSelector } from '@/state/hooks';
import { remoteFlagsOf } from '@/state/remoteFlagsOf';

/** What the market's remote configuration says now. */
export function useFeatureFlagHook() {
  const { dispatchApi } = useReduxApi();
  const list = useAppSelector(state => state.global.featureFlags);
  const { COUNTRY_IDENTIFIER: country } = useEnv();
  const isWhatsAPPEnabled = useFeatureValue(growthBookFeatureFlags.EnableWhatsAppContact, false);

  // The record and its functions stay the same until one of the four dependencies changes, so they
  // can stand in dependency lists themselves. A default of null or undefined for getFlagValue ends
  // as true.
  return useMemo(
    () => ({
      ...remoteFlagsOf({ global: { featureFlags: list } }),
      isWhatsAPPEnabled,
      // Resolves to nothing, so a caller can't take the new flags from its result.
      handleFeatureFlags: async () => {
        await dispatchApi(getFeatureFlagAction);
      },
      /** For a list that was loaded a moment ago, or a default other than true. */
      getFlagValue: <Default = true>(remoteKey: string, flags?: FeatureFlagList | null, defaultValue?: Default) =>
        readFlag(flags === undefined ? list : flags, country, remoteKey, defaultValue ?? true),
    }),
    [dispatchApi, list, country, isWhatsAPPEnabled],
  );
}
