/*
 * Collects what orderStart needs from the environment, the flags and the store, and returns its
 * answer with a few facts for the order tab. The decision itself stays in orderStart, which is
 * free of hooks. A change of the store or the browsed category renders the caller again with a new
 * answer.
 */
import { useEnv } from '@/config/build';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTopTabNavigator } from '@/navigation/topTabs/useTopTabNavigator';
import { useAppSelector } from '@/state/hooks';

import { orderStart } from './orderStart';

/** What the order tab opens with for the current store. */
export function useOrderStart() {
  const { API_SITE_ID: siteId } = useEnv();
  const { isMexico } = useLocalFeatureFlag();
  const { ProductCatalog_UseCategoriesAPI: usesCategoriesAPI } = useFeatureFlagHook();
  // A store without permissions counts as CEDO here, which is one of the two roles that hasTopTabs
  // asks for.
  const { currentPermission } = useTopTabNavigator();
  const userCategoryType = useAppSelector(state => state.store.currentStore.userCategoryType);
  const selectedCategoryType = useAppSelector(state => state.product.selectedCategoryType);
  const categories = useAppSelector(state => state.product.categoriesLoadedFromAPI);

  // While no categories are loaded, the count is 0 and firstCategory is undefined.
  return {
    ...orderStart({
      siteId,
      userCategoryType,
      selectedCategoryType,
      usesCategoriesAPI,
      isMexico,
      categoriesLoaded: categories.length,
    }),
    firstCategory: categories[0],
    usesCategoriesAPI,
    /** Stores that can order find promotions and favourites beside the catalogue. */
    hasTopTabs: MatchPermissionRoles([permissions.CEDO, permissions.DO], currentPermission),
  };
}
