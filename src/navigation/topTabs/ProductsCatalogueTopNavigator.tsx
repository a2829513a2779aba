/*
 * Shows the catalogue tabs with the product list in front and hands the route type from the
 * screen's own parameters to all of them. It also watches the route type in the store and leaves
 * the screen when that is cleared.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { catalogueRouter, GetProductsCatalogueTopTabsScreens } from './productsCatalogueTabs';
import { TabNavigator } from './TabNavigator';

/** Another store or another day takes the chosen route type away: its catalogue goes back to the choice. */
function useLeaveWithRouteType(): void {
  const navigation = useNavigation();
  const chosen = useAppSelector(state => state.product.selectedRouteTypeId);
  const last = useRef(chosen);
  useEffect(() => {
    // Only the step from a value to none leaves: 2 to null goes back, while null at the first
    // render does not. The loose comparison treats undefined like null.
    if (last.current != null && chosen == null) navigation.dispatch(StackActions.popTo(views.order));
    last.current = chosen;
  }, [chosen, navigation]);
}

export function ProductsCatalogueTopNavigator() {
  useLeaveWithRouteType();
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
