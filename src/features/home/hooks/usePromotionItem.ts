/*
 * Supplies Home's promotion section with its banners and with what a press on one does. Where
 * isMexico is set, a press follows the banner's landing page, elsewhere it opens the promotion in
 * the order tab. Only banners that are not hidden are shown, while both kinds of press work on the
 * full published list.
 */
import { useCallback, useMemo } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { stackViews, views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { useProductLoader } from '@/features/catalogue/hooks/loading/useProductLoader';
import { setToRedirectAction } from '@/features/catalogue/products/actions';
import { destinationFromHome } from '@/features/catalogue/promotions/destinations';
import { selectBanners, selectRules } from '@/features/catalogue/promotions/rules';
import { promotionLandingOf } from '@/features/home/promotionLandings';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { apiLoadingStart } from '@/state/global/actions';
import { useAppSelector, useAppStore } from '@/state/hooks';

export function usePromotionItem() {
  const { dispatch, getState } = useAppStore();
  const { API_SITE_ID: siteId } = useEnv();
  const { isMexico } = useLocalFeatureFlag();
  const { ProductCatalog_UseCategoriesAPI: hasRouteTypes } = useFeatureFlagHook();
  const { RedirectToView } = useNavigate();
  const { currentLanguageCode } = useLanguage();
  const { isLoading } = useProductLoader();
  const published = useAppSelector(selectBanners);
  const banners = useMemo(() => published.filter(({ hidePromotion }) => !hidePromotion), [published]);

  const followLandingPage = useCallback(
    (promotionID: Id) => {
      // An id that is not found gives an empty object, so the press goes on with no landing page
      // instead of throwing.
      const { landingPage, RouteTypeId: routeTypeId } = published.find(one => one.promotionID === promotionID) ?? {};
      const { isInOrderTab, tab, landing } = promotionLandingOf(landingPage);
      // Without the flag for route types, a landing page in the order tab is opened by its plain
      // route as well.
      if (!isInOrderTab || !hasRouteTypes) return RedirectToView(landing.route, landing.params);

      // Looked up at the press, so categories loaded after the last render are found. If the
      // category or its title in the current language is missing, the name stays undefined and
      // only the id is passed on.
      const category = getState().product.categoriesLoadedFromAPI.find(one => one.routeTypeId === routeTypeId);
      const routeTypeName = category?.title?.[currentLanguageCode] ?? undefined;
      // The choice of a category takes up the mark, and ends the loader.
      dispatch(setToRedirectAction(true));
      // The mark and the loader are set before the navigation, so that both are in place when the
      // order screen comes up.
      dispatch(apiLoadingStart());
      const params = {
        redirect: true,
        routeTypeName,
        routeTypeId,
        screen: tab,
        isComingFromHomePageBannerMexico: true,
      };
      // The inner object is nested on purpose: the order screen receives a "params" entry that
      // holds the values, its own "screen" among them.
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { params } });
    },
    [published, hasRouteTypes, currentLanguageCode, dispatch, getState, RedirectToView],
  );

  const openPromotion = useCallback(
    (promotionID: Id) => {
      // The rules are read at the press, so a change in them causes no render here.
      const promotions = { siteId, rules: selectRules(getState()), banners: published };
      RedirectToView(stackViews.orderTab, destinationFromHome(promotionID, promotions));
    },
    [siteId, published, getState, RedirectToView],
  );

  // While products load, the section is shown even without banners, except where isMexico is set.
  // There it appears only once it has a banner.
  return {
    isShown: banners.length > 0 || (isLoading && !isMexico),
    isLoading,
    hasSeeAll: !isLoading && !isMexico,
    banners,
    /** Hidden banners count too. */
    hasSeveral: published.length > 1,
    handlePromotionItemClick: isMexico ? followLandingPage : openPromotion,
    // Goes to the list of all promotions, one level down in the order tab.
    navigateToPromotions: () =>
      RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.promotionCatalogue } }),
  };
}
