import { useFeatureValue } from '@growthbook/growthbook-react';
import { useMemo } from 'react';
import { Platform } from 'react-native';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/experiments';
import { type FeatureFlagList, readFlag } from '@/config/remoteFlags';
import { type RemoteFlags, remoteFlagValues } from '@/config/remoteFlagValues';
import { getFeatureFlagAction } from '@/state/global/loaders';
import { useAppSelector } from '@/state/hooks';

import { useReduxApi } from './useReduxApi';

let latest: { list: FeatureFlagList; country: string; flags: RemoteFlags } | undefined;

/** Nearly every screen reads the flags, so they are worked out once for all of them. */
function flagsOf(list: FeatureFlagList, country: string): RemoteFlags {
  if (latest?.list !== list || latest.country !== country) {
    latest = { list, country, flags: remoteFlagValues(list, country, Platform.OS === 'ios') };
  }
  return latest.flags;
}

/** What the market's remote configuration says now. */
export function useFeatureFlagHook() {
  const { dispatchApi } = useReduxApi();
  const list = useAppSelector(state => state.global.featureFlags);
  const { COUNTRY_IDENTIFIER: country } = useEnv();
  const isWhatsAPPEnabled = useFeatureValue(growthBookFeatureFlags.EnableWhatsAppContact, false);

  return useMemo(
    () => ({
      ...flagsOf(list, country),
      isWhatsAPPEnabled,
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
