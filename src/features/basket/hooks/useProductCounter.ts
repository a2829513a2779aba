/*
 * Gives screens their handlers for changing the basket and the chosen category, each turned into a
 * store dispatch. Two pieces of state belong to the single card: the conflict that an add ran
 * into, and a local counter that never reaches the basket. The chosen category and route type are
 * read from the store and handed on beside the handlers.
 */
import { useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import {
  emptyCartAction,
  hideProductAlreadyAddedAction,
  resetSuggestedOrderCartAction,
  updateFormattedProductsAction,
  updateSuggestedOrderCartAction,
  updateSuggestedSKUCarouselToCartAction,
} from '@/features/basket/actions';
import {
  addFromCard,
  addProducts,
  type CardAddition,
  changeQuantity,
  chooseCategory,
  handleMinimumQuantity,
  handleMultiplier,
} from '@/features/basket/counter';
import type { Conflict } from '@/features/basket/lines/oneOrder';
import type { AddedProduct, Addition, BasketPart, LineChange, SuggestedOrderLine } from '@/features/basket/types';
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
  const { isMexico } = useLocalFeatureFlag();
  const { ProductCatalog_UseCategoriesAPI: usesRouteTypes } = useFeatureFlagHook();

  /** For a counter that is not bound to the basket. */
  const [localCounter, setLocalCounter] = useState({ quantity: 0, isCounterVisible: false });
  /** What stands between the basket and the product of this card. */
  const [conflict, setConflict] = useState<Conflict>();

  // The handlers are made anew only when the site, the Mexico flag or the route type flag changes.
  // Anything else they came to read from a render would go stale unless it joined the
  // dependencies.
  const handlers = useMemo(() => {
    const settings = { siteId, isMexico, usesRouteTypes };
    // Changing and deleting a line both pass through here, so the rack and return marks go along
    // and the right kind of line is changed.
    function setQuantity({ id, item, isDepositInfoRack, isReturn }: Line, quantity: number) {
      dispatch(changeQuantity({ id, item, quantity, isDepositInfoRack, isReturn, siteId }));
    }

    return {
      // The dispatch returns the conflict, or undefined once the product is in, so a successful
      // add also clears an earlier question. To go ahead despite a conflict, the card calls again
      // with replaces set.
      handleAddToBasket: (addition: CardAddition) => setConflict(dispatch(addFromCard(addition, settings))),
      keepBasket: () => setConflict(undefined),
      addProducts: <Product extends AddedProduct>(addition: Omit<Addition<Product>, 'siteId'>) =>
        dispatch(addProducts(addition)),
      /** Less than the product's minimum removes the line. */
      handleQuantityChange({ quantity = 0, ...line }: Line & { quantity?: number }) {
        // With a minimum of 6, 3 becomes 0 and 12 stays 12. Without an item the minimum is 0, and
        // a missing quantity counts as 0.
        setQuantity(line, quantity < (line.item?.minimumOrderQuantity ?? 0) ? 0 : quantity);
      },
      handleDeleteItem: (line: Line) => setQuantity(line, 0),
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
        // The category is written after the spread so that nothing in the extra choices can
        // override it. Called without arguments it sends an empty string, while null is passed on
        // as null.
        dispatch(chooseCategory({ ...more, categoryType }, settings));
      },

      handleUpdateSuggestedOrderCart({ item }: { item: Pick<SuggestedOrderLine, 'id' | 'quantity'> }) {
        dispatch(updateSuggestedOrderCartAction({ item }));
      },
      handleResetSuggestedOrderCart() {
        dispatch(resetSuggestedOrderCartAction());
      },

      handleLocalQuantity(quantity: number | undefined, minimum: number) {
        // With a minimum of 6, 6 shows the counter and 3 hides it with quantity 0; zero or
        // undefined hides it but keeps the last quantity. The updater form keeps the counter out
        // of the memo's dependencies.
        setLocalCounter(last => {
          if (!quantity) return { ...last, isCounterVisible: false };
          return quantity >= minimum ? { quantity, isCounterVisible: true } : { quantity: 0, isCounterVisible: false };
        });
      },
    };
  }, [dispatch, siteId, isMexico, usesRouteTypes]);

  return {
    ...handlers,
    ...localCounter,
    handleMinimumQuantity,
    handleMultiplier,
    selectedCategoryType,
    selectedRouteTypeId,
    conflict,
  };
}
