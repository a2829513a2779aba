import { useTranslate } from '@/hooks/useTranslate';

import { GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

export function OrdersTopNavigator() {
  const { Translate: texts } = useTranslate();
  return <TabNavigator screens={GetProductsCatalogueTopTabsScreens(true, texts)} />;
}
