import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { useProductLoader } from '@/features/catalogue/hooks/loading/useProductLoader';
import { singleTypeOf } from '@/features/catalogue/lists/categoryTypes';
import type { CategorySuggestedOrder } from '@/features/suggestedOrder/byRouteType';
import type { Press } from '@/features/suggestedOrder/press';
import { awaitsProcessing, hasOrderableLine } from '@/features/suggestedOrder/processing';
import { ProductsType } from '@/pricing/basket/warehouses';
import { useAppSelector } from '@/state/hooks';

import { useHasSuggestionService } from './useHasSuggestionService';

interface Banner {
  category: string;
  image: string | undefined;
  press: Press;
}

/**
 * Content without a `displayOrder` counts as place 1. The first match supplies its first image, or
 * undefined if it has none.
 */
const useBannerImage = (place: number) =>
  useAppSelector(
    state =>
      state.global.contentDataWithToken.find(
        ({ tags, displayOrder }) => tags.includes(ContentTag.SUGGESTED_ORDER) && (displayOrder ?? 1) === place,
      )?.images[0]?.image,
  );

/** The banners that the store is to see. Before its content has come, each may have a picture where there is no card. */
function useBanners(): Banner[] {
  const { isTurkey, isMexico, suggestedOrderByCategory } = useLocalFeatureFlag();
  const onlyType = useAppSelector(state => singleTypeOf(state.store.currentStore.userCategoryType));
  // While this holds, a banner is kept without its picture; afterwards one without a picture is
  // dropped, except under `suggestedOrderByCategory`.
  const isPictureAwaited = useAppSelector(
    ({ global }) => !isMexico && global.storeContentLoad === 'pending' && global.contentDataWithToken.length === 0,
  );
  // Both image hooks run on each render, whichever banners are returned, because hooks may not be
  // called conditionally.
  const snacks = { category: ProductsType.SNACKS, image: useBannerImage(1), press: {} };
  const beverages = { category: ProductsType.BEVERAGES, image: useBannerImage(2), press: { isBeverage: true } };

  if (suggestedOrderByCategory) return [snacks];
  // In Turkey a store with a single type sees the banner of that type, and one without a single
  // type sees both.
  const offered = isTurkey
    ? [snacks, beverages].filter(({ category }) => !onlyType || category === onlyType)
    : [snacks];
  return offered.filter(({ image }) => image || isPictureAwaited);
}

const nothing = { items: [], totalQuantity: 0, finalAmount: 0 };

/** Stands for a store's own until they are known, and takes as much room. */
const usualCategories = ['1', '2', '3'].map(routeTypeId => ({ routeTypeId, nextVisitDate: '2000-01-01' }));

/**
 * The banners, and the rows of the express card. Before they are there, others that take the same room, unless the
 * store had none the last time.
 */
export function useOffers(suggestedOrders: readonly CategorySuggestedOrder[]) {
  const { isLoading } = useProductLoader();
  const hasService = useHasSuggestionService();
  const { isMexico, suggestedOrderByCategory } = useLocalFeatureFlag();
  const banners = useBanners();
  const categories = useAppSelector(state => state.product.categoriesLoadedFromAPI);
  const canOrder = useAppSelector(state => !isBrowseOnly(state.store.currentStore.permissions));
  // False during a load, even if lines of an earlier one are still in the store.
  const hasProducts = useAppSelector(hasOrderableLine) && !isLoading;
  const mayCome = useAppSelector(
    ({ product, productCart }) =>
      product.mayHaveSuggestions &&
      !product.haveSuggestionsFailed &&
      (isLoading ||
        product.allSuggestedRecommendations.length === 0 ||
        // The card's lines are about to be made of them.
        (hasProducts && awaitsProcessing(productCart, { isTurkey: false }))),
  );

  const [first] = suggestedOrders;
  // By category, the banner's press carries the first category's order. Without such an order
  // there is nothing to press for, so the banner is left out.
  const offers = {
    banners: suggestedOrderByCategory
      ? banners.flatMap(banner => (first ? { ...banner, press: { suggestedOrder: first } } : []))
      : banners,
    expressOrders: isMexico ? suggestedOrders : [],
  };
  // Uses the store's own categories once they are loaded, so the number of rows already fits;
  // before that, three usual ones. The orders are empty in both cases.
  const standIns = {
    banners,
    expressOrders: isMexico
      ? (categories.length > 0 ? categories : usualCategories).map(category => ({
          category,
          order: nothing,
          isAtLeastOneInBasket: false,
        }))
      : [],
  };
  // Orderable lines alone are not enough: at least one banner or row must be there to show them.
  const isThere = hasProducts && offers.banners.length + offers.expressOrders.length > 0;
  const isAwaited = !isThere && hasService && mayCome && standIns.banners.length + standIns.expressOrders.length > 0;

  if (!canOrder || !(isThere || isAwaited)) return undefined;
  return { ...(isThere ? offers : standIns), isThere };
}
