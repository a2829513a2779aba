/*
 * Assembles the promotions page: its banners, the products of the chosen promotion and the state
 * of loading. `useChoice` holds the chosen promotion, which selects the page's content and,
 * together with the published banners, forms the list key. The content comes from the promotion
 * list or from the rules, depending on a feature flag, and its products then pass through
 * `useFilterCycle`. Loading joins prices, rules and banners, so the page is loaded once all of
 * them are.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useMissingContent } from '@/content/useMissingContent';
import { isContractualBannerVisible } from '@/features/catalogue/cards/contractualDiscount';
import { sortPromotionProducts } from '@/features/catalogue/lists/sorting';
import { isCEStore } from '@/features/catalogue/loading/nextStep';
import { pageOfPromoList, pageOfRules } from '@/features/catalogue/promotions/promotionPage';
import { selectBanners, selectRules } from '@/features/catalogue/promotions/rules';
import { allOf } from '@/hooks/loading/loadState';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import type { Id } from '@/pricing/products/types';
import { getPromotionItemIndex } from '@/pricing/promotions/promotionCatalogue';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

import { useCatalogueState } from './loading/useCatalogueState';
import { useFilterCycle } from './useFilterCycle';
import { usePricedProducts } from './usePricedProducts';

/** The promotion that a banner chose, here or on another screen. Each choice is a new record, also one of the same. */
function useChoice() {
  const navigation = useNavigation<MaterialTopTabNavigationProp<RouteParameters, 'PromotionCatalogue'>>();
  const { params } = useRoute<RouteProp<RouteParameters, 'PromotionCatalogue'>>();
  const storeId = useAppSelector(currentStoreId);
  const asked = params?.activePromotionID;
  // The id is wrapped in an object so that choosing promotion 5 twice gives two different records.
  // The list key compares them by identity, hence the second press also starts the list without a
  // filter.
  const [choice, setChoice] = useState<{ chosen?: Id }>({ chosen: asked });

  const [seen, setSeen] = useState({ params, storeId });
  // Parameters are compared by identity, so a new navigation to the same promotion counts as a new
  // request. A promotion asked for by new parameters wins over a change of store, which otherwise
  // clears the choice. New parameters without a promotion leave the choice alone, as happens when
  // the blur listener below empties them.
  if (seen.params !== params || seen.storeId !== storeId) {
    setSeen({ params, storeId });
    if (seen.params !== params && asked !== undefined) setChoice({ chosen: asked });
    else if (seen.storeId !== storeId) setChoice({});
  }

  // `addListener` returns its own unsubscribe function, which the effect hands back as its
  // clean-up.
  useEffect(() => navigation.addListener('tabPress', () => setChoice({})), [navigation]);
  // A later visit must not choose the banner's promotion again.
  useEffect(() => navigation.addListener('blur', () => navigation.replaceParams({})), [navigation]);

  return {
    choice,
    choose: useCallback((chosen: Id) => setChoice({ chosen }), []),
    routeTypeId: params?.routeTypeId,
  };
}

/** Elsewhere the shop goes on without rules and banners, so only this page tells that they could not be loaded. */
function useOffersState(isProductBff: boolean) {
  const tellOfFailure = useTellOfFailure({ isAskedAgain: true });
  const banners = useMissingContent();
  // With the flag on, or in a CE store, the rules are not waited for. Otherwise rules already held
  // count as loaded even during another load, and having neither rules nor a running load counts
  // as failed.
  const status = useAppSelector(state => {
    if (isProductBff || isCEStore(state) || state.promotion.promotionRules.promotions) return 'loaded';
    return state.promotion.loading ? 'pending' : 'failed';
  });
  // Runs on focus and again when the status changes while the page is focused, so a failure in the
  // background is told on the next visit.
  useFocusEffect(
    useCallback(() => {
      if (status === 'failed') tellOfFailure();
    }, [status, tellOfFailure]),
  );
  return allOf(useCatalogueState(status), banners);
}

export function usePromotionCatalogue() {
  const { API_SITE_ID: siteId } = useEnv();
  const isProductBff = useFeatureIsOn(growthBookFeatureFlags.EnableProductsBff);
  const { catalogue, ...prices } = usePricedProducts();
  const offers = useOffersState(isProductBff);
  const published = useAppSelector(selectBanners);
  const rules = useAppSelector(selectRules);
  const promoList = useAppSelector(state => state.productCart.extraData.promoList);
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const { choice, choose, routeTypeId } = useChoice();
  const { chosen } = choice;

  const { banners, products: base } = useMemo(() => {
    const offer = { catalogue, published, chosen };
    return isProductBff ? pageOfPromoList(offer, promoList ?? []) : pageOfRules(offer, rules, routeTypeId);
  }, [catalogue, published, chosen, isProductBff, promoList, rules, routeTypeId]);

  // The memo is essential: `useFilterCycle` resets during render whenever the key's identity
  // changes, so a fresh array in each render would never settle.
  const listKey = useMemo(() => [choice, published], [choice, published]);
  const { products, sheet } = useFilterCycle(base, sortPromotionProducts, listKey);

  // Once a promotion with gifts to choose was listed, its cards stay.
  const [showsGiftChoices, setShowsGiftChoices] = useState(false);
  const listsGiftChoice = useMemo(
    () => base.some(({ discount }) => discount?.promotion?.buyXGetYFromList?.promo),
    [base],
  );
  // The guard allows this change during render just once. Nothing sets the flag back while the
  // page stays mounted, so choosing another promotion keeps the cards.
  if (listsGiftChoice && !showsGiftChoices) setShowsGiftChoices(true);

  // The slide index falls back to 0 both without a choice and when the chosen promotion is not
  // among the banners, where an index of -1 is raised to 0.
  return {
    showsGiftChoices,
    isLoading: prices.isLoading || offers === 'pending',
    loadState: allOf(prices.loadState, offers),
    promotionsContent: banners,
    activeSlideIndex: chosen === undefined ? 0 : Math.max(getPromotionItemIndex(chosen, banners), 0),
    handlePromotionItemClick: choose,
    promotionsProduct: products,
    hasContractualDiscounts: useMemo(() => isContractualBannerVisible(products, siteId), [products, siteId]),
    sheet,
    permission,
  };
}
