import { useEnv } from '@/config/build';
import { stackViews, views } from '@/config/views';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';
import { useNavigate } from '@/hooks/useNavigate';
import { useAppSelector } from '@/state/hooks';

/** Leads from an empty tab to the one with all products. */
export function useBrowseProducts() {
  const { API_SITE_ID: siteId } = useEnv();
  const { RedirectToView } = useNavigate();
  const isMixed = useAppSelector(state => checkIsSnacksAndBeverages(siteId, state.store.currentStore.userCategoryType));
  const screen = isMixed ? views.productCatalogue : views.browseBrands;
  return () => RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen } });
}
