import { useEffect } from 'react';

import { useReduxApi } from '@/hooks/useReduxApi';
import { growthBook } from '@/state/experiments';
import { getGrowthBookFeatureFlags } from '@/state/global/loaders';
import { useAppSelector } from '@/state/hooks';
import { setUserData } from '@/state/instrumentation';

/** For the root view alone: keeps the experiment client up to date and returns it. */
export function useGrowthBookFeatureFlags() {
  const { dispatchApi } = useReduxApi();
  const features = useAppSelector(state => state.global.growthBookFeatureFlags);
  const customerId = useAppSelector(state => state.user.userDetail?.customers.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the definitions are loaded once, whatever store comes next.
  useEffect(() => {
    dispatchApi(getGrowthBookFeatureFlags).then(answer => {
      setUserData('GrowthBook API', answer ? 'Success' : 'Failed');
    });
  }, []);

  useEffect(() => {
    // Without definitions the client keeps those it has.
    if (Object.keys(features).length > 0) growthBook.setPayload({ features });
  }, [features]);

  useEffect(() => {
    if (customerId) growthBook.updateAttributes({ customerId });
  }, [customerId]);

  return { growthBook };
}
