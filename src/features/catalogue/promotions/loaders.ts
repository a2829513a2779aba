/*
 * Loads a store's promotion rules and publishes what depends on them. The rules loader awaits the
 * answer, drops it when it is no longer wanted or when the standing rules must be kept, and then
 * dispatches either an error or the rules. A store without promotions first goes through
 * `cleanupPromotion`, so banners, bound products and the welcome discount are emptied before the
 * empty rules arrive.
 */
import { outcome } from '@/api/outcome';
import { PromotionAPI } from '@/api/services/catalogue';
import type { RequestConfig } from '@/api/types';
import { ContentTag } from '@/config/content/contentTags';
import { promotionsBound, rulesFailed, rulesLoaded, rulesRefused, rulesRequested } from '@/features/catalogue/actions';
import { isKept, type Replacement } from '@/features/catalogue/replacement';
import { rulesShape } from '@/features/catalogue/shapes';
import type { BoundPromotions } from '@/features/catalogue/types';
import { isWelcomeDiscountFlowExecutedAction } from '@/features/session/account/popups';
import type { Id } from '@/pricing/products/types';
import type { PromotionRules } from '@/pricing/promotions/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { setAllPromotionsAction } from '@/state/global/actions';
import type { ContentItem } from '@/state/global/types';
import type { AppDispatch, AppThunk } from '@/state/types';
import { hasDateBetween } from '@/utils/dates';

/** Publishes the banners that are live and belong to one of the promotions. */
export function publishBanners(promotions: readonly { id: Id }[] = [], content: readonly ContentItem[] = []) {
  // Ids are matched without conversion: a banner for '1' does not belong to promotion 1.
  const ids = new Set<Id | undefined>(promotions.map(({ id }) => id));
  const data = content.filter(
    ({ tags, promotionID, StartDate, EndDate }) =>
      tags.includes(ContentTag.PROMOTIONS) && ids.has(promotionID) && hasDateBetween(StartDate, EndDate),
  );
  return setAllPromotionsAction({ data });
}

/** The store has no promotions. */
export function cleanupPromotion(dispatch: AppDispatch): void {
  dispatch(publishBanners());
  dispatch(promotionsBound({ cleanup: true, promotionalProducts: [], welcomeDiscount: { percent: 0, promoId: null } }));
}

export const updateAllPromotionalProductsAction =
  ({ data }: { data: BoundPromotions }): AppThunk =>
  (dispatch, getState) => {
    dispatch(promotionsBound(data, getState().product.loading));
  };

interface RulesRequest extends Replacement {
  storeId: string;
}

/** Loads a store's promotion rules. Resolves them, nothing when the load fails. */
export const getAllProductPromotionsAction =
  ({ storeId, mayReplace }: RulesRequest, config: RequestConfig): AppThunk<Promise<PromotionRules | undefined>> =>
  async (dispatch, getState) => {
    // With `mayReplace` the standing rules remain in use during the load, so the request is
    // announced only once its answer has been accepted.
    if (!mayReplace) dispatch(rulesRequested());
    const answer = await outcome(PromotionAPI.getPromotion<PromotionRules | '' | null>(config, storeId), rulesShape);
    // `mayReplace` is asked after the answer has come, and only for a successful one, so it judges
    // the situation at that moment.
    if (!isStillWanted(config, getState()) || isKept({ mayReplace }, answer)) return undefined;
    if (mayReplace) dispatch(rulesRequested());
    // Only a load without `mayReplace` can fail here, because `isKept` has already held back a
    // failed replacement.
    if (!answer.ok) {
      dispatch((answer.rejected ? rulesFailed : rulesRefused)(answer.message));
      return undefined;
    }

    const sent = answer.data || {};
    // A missing list and an empty one both become a new object, and the identity check below uses
    // that to recognise a store without promotions. An answer of '' or null takes the same way.
    const rules = sent.promotions?.length ? sent : { promotions: [] };
    if (rules !== sent) cleanupPromotion(dispatch);
    dispatch(rulesLoaded(rules));
    dispatch(isWelcomeDiscountFlowExecutedAction(true));
    return rules;
  };
