import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

import { DefaultCategorySelectionView } from './DefaultCategorySelectionView';
import { MexicoCategorySelectionView } from './MexicoCategorySelectionView';

/** The order tab's first screen where the store chooses what it orders before it sees products. */
export function CategorySelectionView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'Order'>>();
  const { ProductCatalog_UseCategoriesAPI: hasRouteTypes } = useFeatureFlagHook();
  return hasRouteTypes ? <MexicoCategorySelectionView {...params?.params} /> : <DefaultCategorySelectionView />;
}
