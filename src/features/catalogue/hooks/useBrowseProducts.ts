import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

import { useEnv } from '@/config/build';
import { stackViews, views } from '@/config/routes/views';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

/** Leads to the page with all products: the one beside the caller, else that of the order tab's first screen. */
export function useBrowseProducts() {
  const { API_SITE_ID: siteId } = useEnv();
  const { RedirectToView } = useNavigate();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isMixed = useAppSelector(state => checkIsSnacksAndBeverages(siteId, state.store.currentStore.userCategoryType));
  const screen = isMixed ? views.productCatalogue : views.browseBrands;
  return () => {
    // The pages of a category's catalogue stand above the first screen, which may be the choice of a category.
    if (navigation.getState()?.routeNames.includes(views.productCatalogue)) RedirectToView(views.productCatalogue);
    else RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen } });
  };
}
