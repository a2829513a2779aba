import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

export function OrdersTopNavigator() {
  const { Translate: texts } = useTranslate();
  const { formattedProductsLoaded, allPromotionalProductsLoaded } = useAppSelector(
    state => state.productCart.dataLoaded,
  );
  return (
    <TabNavigator
      screens={GetProductsCatalogueTopTabsScreens(true, texts)}
      loading={!formattedProductsLoaded || !allPromotionalProductsLoaded}
    />
  );
}
