/*
 * Collects the flags, site and language that the checkout checks depend on into one plain object,
 * so that the checks themselves need no hooks.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { removeFeatureFromCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { useLanguage } from '@/content/useLanguage';
import type { CheckSettings } from '@/features/basket/checks/wayToCheckout';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

export function useCheckSettings(): CheckSettings {
  const { API_SITE_ID: siteId } = useEnv();
  const flags = useFeatureFlagHook();
  // Read on its own line, ahead of the && below, so that the hook runs in each render. If
  // removeFeatureFromCountry answers true for the site, hasDeliveryMinimum is false even with this
  // flag on.
  const hasDeliveryServices = useFeatureIsOn(growthBookFeatureFlags.DELIVERY_ESTIMATE_BFF_ENABLED);
  return {
    siteId,
    isMexico: useLocalFeatureFlag().isMexico,
    language: useLanguage().currentLanguageCode,
    usesRouteTypes: flags.ProductCatalog_UseCategoriesAPI,
    waivesLaterMinimums: flags.Basket_RemoveMOVInSecondAndSubsequentOrders,
    hasDeliveryMinimum: hasDeliveryServices && !removeFeatureFromCountry(keysForFeatureRemoval.deliveryDate, siteId),
  };
}
