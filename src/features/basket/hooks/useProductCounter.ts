import { useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import {
  addPreviousOrderToCartAction,
  emptyCartAction,
  hideProductAlreadyAddedAction,
  resetSuggestedOrderCartAction,
  updateCartTypeAction,
  updateFormattedProductsAction,
  updatePromotionCartAction,
  updateSuggestedOrderCartAction,
  updateSuggestedSKUCarouselToCartAction,
} from '@/features/basket/actions';
import {
  type Addition,
  addToBasket,
  changeQuantity,
  chooseCategory,
  handleMinimumQuantity,
  handleMultiplier,
} from '@/features/basket/counter';
import type {
  BasketPart,
  LineChange,
  ListAddition,
  PromotionAddition,
  SuggestedOrderLine,
} from '@/features/basket/types';
import type { CategoryChoice, PricedCatalogue } from '@/features/catalogue/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

type Line = Pick<LineChange, 'id' | 'item' | 'isDepositInfoRack' | 'isReturn'>;

/**
 * The one way in which screens change the basket. Every card of a long list uses it, so it watches nothing of the
 * basket: its handlers read that when they are called, and keep their identity.
 */
export function useProductCounter() {
  const dispatch = useAppDispatch();
  const selectedCategoryType = useAppSelector(state => state.product.selectedCategoryType);
  const selectedRouteTypeId = useAppSelector(state => state.product.selectedRouteTypeId);
  const { API_SITE_ID: siteId } = useEnv();
  const { isMexico, alreadyInCartEnable } = useLocalFeatureFlag();
  const {
    ProductCatalog_UseCategoriesAPI: usesRouteTypes,
    Show_Frequently_Bought_Section: showFrequentlyBoughtSection,
    Suggested_SKU_Try_This_Carrousel_Products_Limit: heroLimit,
  } = useFeatureFlagHook();

  /** For a counter that is not bound to the basket. */
  const [localCounter, setLocalCounter] = useState({ quantity: 0, isCounterVisible: false });
  const [isSwitchAsked, setSwitchAsked] = useState(false);

  const handlers = useMemo(() => {
    const settings = { siteId, isMexico, usesRouteTypes };
    const featureFlags = {
      showFrequentlyBoughtSection,
      suggestedSKUTryThisCarrouselProductsLimit: Number(heroLimit) || 0,
    };
    function setQuantity({ id, item, isDepositInfoRack, isReturn }: Line, quantity: number) {
      dispatch(changeQuantity({ id, item, quantity, isDepositInfoRack, isReturn, alreadyInCartEnable, siteId }));
    }

    return {
      handleAddToBasket(addition: Addition) {
        if (dispatch(addToBasket(addition, settings)) === 'otherRouteType') setSwitchAsked(true);
      },
      /** Less than the product's minimum removes the line. */
      handleQuantityChange({ quantity = 0, ...line }: Line & { quantity?: number }) {
        setQuantity(line, quantity < (line.item?.minimumOrderQuantity ?? 0) ? 0 : quantity);
      },
      handleDeleteItem: (line: Line) => setQuantity(line, 0),
      async addPreviousOrderToCart(list: Omit<ListAddition, 'featureFlags'>) {
        dispatch(addPreviousOrderToCartAction({ ...list, featureFlags }));
      },
      handleAddPromotionalProducts(
        promotionalProducts: PromotionAddition['promotionalProducts'],
        isFixedPercentDiscount?: boolean,
      ) {
        dispatch(updatePromotionCartAction({ promotionalProducts, isFixedPercentDiscount }));
      },
      handleEmptyCart(cartType?: BasketPart | null) {
        dispatch(emptyCartAction({ cartType }));
      },
      updateSuggestedSKUCarouselToCart({ id }: { id: Id }) {
        dispatch(updateSuggestedSKUCarouselToCartAction({ id }));
      },
      handleHideProductAlreadyAddedToast() {
        dispatch(hideProductAlreadyAddedAction());
      },
      updateFormattedProducts(catalogue: Omit<PricedCatalogue, 'siteId'>) {
        dispatch(updateFormattedProductsAction(catalogue));
      },

      async handleSetSelectedCategoryType(
        categoryType: string | null = '',
        more?: Omit<CategoryChoice, 'categoryType'>,
      ) {
        dispatch(chooseCategory({ ...more, categoryType }, settings));
      },
      showAlertCategorySwitchModal: () => setSwitchAsked(true),
      hideAlertCategorySwitchModal: () => setSwitchAsked(false),
      handleCategorySwitchingByAdding() {
        dispatch(emptyCartAction());
        setSwitchAsked(false);
      },

      updateCartType(cartType?: string | null) {
        dispatch(updateCartTypeAction({ cartType }));
      },
      handleUpdateSuggestedOrderCart({ item }: { item: Pick<SuggestedOrderLine, 'id' | 'quantity'> }) {
        dispatch(updateSuggestedOrderCartAction({ item }));
      },
      handleResetSuggestedOrderCart() {
        dispatch(resetSuggestedOrderCartAction());
      },

      handleLocalQuantity(quantity: number | undefined, minimum: number) {
        setLocalCounter(last => {
          if (!quantity) return { ...last, isCounterVisible: false };
          return quantity >= minimum ? { quantity, isCounterVisible: true } : { quantity: 0, isCounterVisible: false };
        });
      },
    };
  }, [dispatch, siteId, isMexico, alreadyInCartEnable, usesRouteTypes, showFrequentlyBoughtSection, heroLimit]);

  return {
    ...handlers,
    ...localCounter,
    handleMinimumQuantity,
    handleMultiplier,
    selectedCategoryType,
    selectedRouteTypeId,
    alreadyInCartEnable,
    alertCategorySwitchModal: { visible: isSwitchAsked },
  };
}
