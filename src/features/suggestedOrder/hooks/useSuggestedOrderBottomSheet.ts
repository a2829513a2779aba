/*
 * Keeps the state of one bottom sheet and handles the ways out of it. A single value says what is
 * shown, so the basket's lines and the categories can't be open together, and undefined means
 * closed.
 */
import { useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppStore } from '@/state/hooks';

/** Opens the sheet on the basket's lines or on the categories. Spread `sheet` over `SuggestedOrderBottomSheet`. */
export function useSuggestedOrderBottomSheet() {
  const { getState } = useAppStore();
  const { RedirectToView } = useNavigate();
  const [shown, setShown] = useState<'basket' | 'categories'>();
  const hide = () => setShown(undefined);

  return {
    show: () => setShown('basket'),
    showCategories: () => setShown('categories'),
    hide,
    sheet: {
      isVisible: shown !== undefined,
      showCategoriesBottomSheet: shown === 'categories',
      onClose: hide,
      // The route type is read at the press, so the catalogue opens on the latest selection. Null
      // becomes undefined in the route's parameters.
      onAddMoreProductPress() {
        const { selectedRouteTypeId: routeTypeId, selectedCategoryType: routeTypeName } = getState().product;
        hide();
        RedirectToView(stackViews.orderTab, {
          screen: views.productCatalogueView,
          params: {
            screen: views.productCatalogue,
            routeTypeId: routeTypeId ?? undefined,
            routeTypeName: routeTypeName ?? undefined,
          },
        });
      },
      // The sheet is closed first, so it isn't left open when the user returns.
      onGoToBasketPress() {
        hide();
        RedirectToView(stackViews.basketTab, { screen: views.basket });
      },
    },
  };
}
