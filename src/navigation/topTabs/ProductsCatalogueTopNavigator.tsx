import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { catalogueRouter, GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

export function ProductsCatalogueTopNavigator() {
  const { Translate: texts } = useTranslate();
  const { params } = useRoute<RouteProp<RouteParameters, 'ProductCatalogueView'>>();
  const routeTypeId = params?.routeTypeId;
  return (
    <TabNavigator
      screens={GetProductsCatalogueTopTabsScreens(false, texts)}
      router={catalogueRouter}
      tabsParams={routeTypeId ? { routeTypeId } : undefined}
    />
  );
}
