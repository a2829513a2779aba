import { readSetting } from '@/config/flags/remoteFlags';
import type { RootState } from '@/state/types';

interface Query<Default> {
  state: Pick<RootState, 'global'> | null | undefined;
  /** A remote key of `featureFlagViews`. */
  featureFlag: string;
  countryIdentifier: string;
  defaultValue?: Default;
}

/** A setting of the remote configuration as it was sent: "true" and "false" stay texts. */
export function queryFeatureFlag<Default = false>({
  state,
  featureFlag,
  countryIdentifier,
  defaultValue,
}: Query<Default>): string | Default | false {
  const setting = state && readSetting(state.global.featureFlags, countryIdentifier, featureFlag);
  return setting ?? defaultValue ?? false;
}
