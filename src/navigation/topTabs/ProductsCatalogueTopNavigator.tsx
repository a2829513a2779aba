import { type RouteProp, useRoute } from '@react-navigation/native';

import { useTranslate } from '@/hooks/formats/useTranslate';
import type { Id } from '@/pricing/products/types';

import { GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

export function ProductsCatalogueTopNavigator() {
  const { Translate: texts } = useTranslate();
  const { params } = useRoute<RouteProp<{ catalogue: { routeTypeId?: Id } | undefined }>>();
  const routeTypeId = params?.routeTypeId;
  return (
    <TabNavigator
      screens={GetProductsCatalogueTopTabsScreens(false, texts)}
      tabsParams={routeTypeId ? { routeTypeId } : undefined}
    />
  );
}
