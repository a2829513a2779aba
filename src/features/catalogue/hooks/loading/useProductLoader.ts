/*
 * Derives one loading flag from the marks in the basket's state and two feature flags.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useAppSelector } from '@/state/hooks';

/** Whether the current store's priced catalogue is still to come. It asks for nothing. */
export function useProductLoader() {
  const isProductBff = useFeatureIsOn(growthBookFeatureFlags.EnableProductsBff);
  const { hasSplitRules } = useLocalFeatureFlag();
  // With the BFF the formatted products are enough. Without it promotions must be in too, and
  // split rules where that flag is on.
  const isLoaded = useAppSelector(
    ({ productCart: { dataLoaded: marks } }) =>
      marks.formattedProductsLoaded &&
      (isProductBff || (marks.allPromotionalProductsLoaded && (marks.splitRulesLoaded || !hasSplitRules))),
  );
  return { isLoading: !isLoaded };
}
