import { useEnv as buildSettings } from '@/config/build';
import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import { type RemoteFlags, remoteFlagValues } from '@/config/flags/remoteFlagValues';
import { isIPhone } from '@/platform/isIPhone';

let latest: { list: FeatureFlagList; country: string; flags: RemoteFlags } | undefined;

/** The market's remote configuration. Nearly every screen reads it, so it is worked out once for all of them. */
export function remoteFlagsOf({ global: { featureFlags: list } }: { global: { featureFlags: FeatureFlagList } }) {
  const { COUNTRY_IDENTIFIER: country } = buildSettings();
  if (latest?.list !== list || latest.country !== country) {
    latest = { list, country, flags: remoteFlagValues(list, country, isIPhone()) };
  }
  return latest.flags;
}
