import { shallowEqual } from 'react-redux';

import type { SiteId } from '@/config/markets';
import { promotionsBound, updateCategoryTypeAction } from '@/features/catalogue/actions';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';
import { catalogueOf, devicePricing, pricingSource } from '@/features/catalogue/products/pricing';
import { publishBanners } from '@/features/catalogue/promotions/loaders';
import {
  applyOnlineFixedDiscountOnPromotion,
  setOnlineFixedDiscountConfig,
} from '@/pricing/promotions/onlinePromotions';
import { GetPromotionalProducts } from '@/pricing/promotions/promotionalProducts';
import { customData, stopCustomTimer } from '@/state/instrumentation';
import { PRODUCTS_FORMATTED_SUCCESS } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';
import { mapInSlices } from '@/utils/mapInSlices';

import { contentOf, type Progress, promotionsOf } from './nextStep';

// The steps that ask no back end. Those that are taken at once give what they change of the progress.

type Work = AppThunk<Partial<Progress>>;

export const bindPromotions =
  (progress: Progress): Work =>
  (dispatch, getState) => {
    const { promotion, product } = getState();
    const content = contentOf(getState(), progress) ?? [];
    const rules = setOnlineFixedDiscountConfig(content, promotion.promotionRules);
    const bound = GetPromotionalProducts(rules, product.products);
    dispatch(publishBanners(bound.promotionalProducts, content));
    dispatch(promotionsBound(bound));
    return { published: { content, promotions: bound.promotionalProducts }, isPriced: false };
  };

export const publishStoreBanners =
  (progress: Progress): Work =>
  (dispatch, getState) => {
    const state = getState();
    const content = contentOf(state, progress) ?? [];
    const promotions = promotionsOf(state, progress);
    const { formattedProducts, promoList } = state.productCart.extraData;
    if (progress.isProductBff) applyOnlineFixedDiscountOnPromotion(content, promoList);
    // After a failed load the products service's list of promotions is still that of the last store.
    const showsNone = progress.isCE || (progress.isProductBff && formattedProducts.length === 0);
    dispatch(publishBanners(showsNone ? [] : promotions, content));
    return { published: { content, promotions } };
  };

/** Resolves true when the state has the prices: other promotions, another language or a new load end the pricing. */
export const priceCatalogue =
  (freeGoodRewardFlag: boolean, isDue: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const source = pricingSource(getState());
    const isWanted = () => isDue() && shallowEqual(source, pricingSource(getState()));
    const products = await mapInSlices(source.products, devicePricing(source), isWanted);
    if (!products || !isWanted()) return false;
    dispatch({ type: PRODUCTS_FORMATTED_SUCCESS, payload: catalogueOf(products, getState(), freeGoodRewardFlag) });
    stopCustomTimer(customData.Home_API);
    return true;
  };

/** A store with one category type could never undo what the last one chose, and would miss its favourites. */
export const dropNeedlessChoice =
  (siteId: SiteId): AppThunk =>
  (dispatch, getState) => {
    const { product, store } = getState();
    if (product.selectedCategoryType && !checkIsSnacksAndBeverages(siteId, store.currentStore.userCategoryType)) {
      dispatch(updateCategoryTypeAction({ categoryType: '' }));
    }
  };
