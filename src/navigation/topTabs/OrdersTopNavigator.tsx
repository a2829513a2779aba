/*
 * Shows the order tabs with the brands in front. The loader lies over them until both the products
 * and the promotional products are loaded; the tabs are there from the start.
 */
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { catalogueRouter, GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

export function OrdersTopNavigator() {
  const { Translate: texts } = useTranslate();
  const isLoaded = useAppSelector(
    ({ productCart: { dataLoaded } }) => dataLoaded.formattedProductsLoaded && dataLoaded.allPromotionalProductsLoaded,
  );
  return (
    <TabNavigator
      screens={GetProductsCatalogueTopTabsScreens(true, texts)}
      router={catalogueRouter}
      loading={!isLoaded}
    />
  );
}
