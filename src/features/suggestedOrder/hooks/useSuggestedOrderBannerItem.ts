/*
 * Turns a press on a banner or an express row into an action. `outcomeOfPress` judges the press by
 * the market and the current lines, and the outcome leads to an addition, a dialog, the basket or
 * the bottom sheet. A category picked in that sheet comes back through the same `onSelect`, marked
 * as picked. The caller renders the returned offers, dialogs and sheet.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLanguage } from '@/content/useLanguage';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { SuggestedOrderLine } from '@/features/basket/types';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { CategorySuggestedOrder } from '@/features/suggestedOrder/byRouteType';
import { outcomeOfPress, type Press } from '@/features/suggestedOrder/press';
import { processIfDue } from '@/features/suggestedOrder/processing';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { recorder } from '@/platform/recorder';
import { useAppDispatch, useAppStore } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import { useMexicoSuggestedOrder } from './useMexicoSuggestedOrder';
import { useOffers } from './useOffers';
import { useSuggestedAddition } from './useSuggestedAddition';
import { useSuggestedOrderBottomSheet } from './useSuggestedOrderBottomSheet';

const reportExpressOrder = () => recorder.event('express_order', {});

/** The banners that a store is shown, and what a press on them does. A press reads the basket; nothing watches it. */
export function useSuggestedOrderBannerItem() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { isTurkey, isMexico } = useLocalFeatureFlag();
  const { ProductCatalog_UseCategoriesAPI: usesRouteTypes } = useFeatureFlagHook();
  const { currentLanguageCode } = useLanguage();
  const { handleSetSelectedCategoryType } = useProductCounter();
  const { suggestedOrders, getSuggestedOrderByRouteTypeId } = useMexicoSuggestedOrder();
  const bottomSheet = useSuggestedOrderBottomSheet();
  const addition = useSuggestedAddition();
  const offers = useOffers(suggestedOrders);

  // The category is selected and the sheet opened in the callback, after the lines have gone in.
  // If the user is asked first and declines, neither happens.
  function fillCategory({ category, order }: CategorySuggestedOrder) {
    addition.add(order.items, () => {
      handleSetSelectedCategoryType(textIn(category.title, currentLanguageCode), { routeTypeId: category.routeTypeId });
      bottomSheet.show();
    });
  }

  // Outside Turkey the event is recorded at the press, before any question is answered. Going to
  // the basket from the report records it in every market.
  function addLines(lines: readonly SuggestedOrderLine[]) {
    if (!isTurkey) reportExpressOrder();
    addition.addOnce(lines, totals =>
      addition.report('ExpressOrder', totals, () => {
        reportExpressOrder();
        addition.goToBasket();
      }),
    );
  }

  function onSelect(press: Press): void {
    // Has to come before `getState`: the outcome is judged on the stored lines, which may not be
    // built yet for this category.
    dispatch(processIfDue({ isTurkey, isBeverage: press.isBeverage }));
    const { productCart, product } = getState();
    const outcome = outcomeOfPress(press, {
      market: { isTurkey, isMexico, usesRouteTypes, categoryCount: product.categoriesLoadedFromAPI.length },
      lines: productCart.extraData.suggestedOrder,
    });

    // Closes the sheet before the outcome is carried out, since `pickCategory` and `fillCategory`
    // open it again with other contents. An outcome without a case, such as `nothing`, ends here.
    bottomSheet.hide();
    switch (outcome.kind) {
      case 'add':
        addLines(outcome.lines);
        break;
      case 'sayNone':
        addition.reportNone(press.isBeverage);
        break;
      case 'pickCategory':
        bottomSheet.showCategories();
        break;
      case 'openBasket':
        addition.goToBasket();
        break;
      case 'fillCategory':
        fillCategory(outcome.suggestedOrder);
    }
  }

  return {
    offers,
    onSelect,
    dialogs: addition.dialogs,
    sheet: {
      ...bottomSheet.sheet,
      onSOCategorySelect({ item }: { item: RouteTypeCategory }) {
        const suggestedOrder = getSuggestedOrderByRouteTypeId(item.routeTypeId);
        // Without `isPicked`, a market with several categories would answer with `pickCategory`
        // again and reopen the list instead of filling the category.
        if (suggestedOrder) onSelect({ suggestedOrder, isPicked: true });
      },
    },
  };
}
