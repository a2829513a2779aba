import { useRef, useState } from 'react';

import { useEnv } from '@/config/build';
import { ToastType } from '@/config/codes/toastTypes';
import type { ExpressOrderPopUpType } from '@/config/constants/orders';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { categoryTypeOf, fitInto } from '@/features/basket/lines/oneOrder';
import type { BasketCatalogue, SuggestedOrderLine } from '@/features/basket/types';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { getFinalAmount } from '@/features/catalogue/lists/finalAmount';
import { getTotalQuantity } from '@/features/catalogue/lists/quantities';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { isBeverage } from '@/pricing/basket/warehouses';
import { useAppStore } from '@/state/hooks';
import type { ValueOf } from '@/utils/values';

interface Totals {
  count: number;
  amount: number;
  isBeverage?: boolean;
}

type Lines = readonly SuggestedOrderLine[];

const totalsOf = (lines: Lines, extraData: BasketCatalogue): Totals => ({
  count: getTotalQuantity({ suggestedProducts: lines }),
  amount: getFinalAmount({ suggestedProducts: lines, extraData }),
  isBeverage: isBeverage(categoryTypeOf(lines.map(({ product }) => ({ item: product })))),
});

export type Dialog =
  | { kind: 'otherCategory'; onConfirm(): void }
  | ({ kind: ValueOf<typeof ExpressOrderPopUpType>; onConfirm(): void; onCancel(): void } & Totals);

/** Puts suggested lines into the basket, with what is asked before and said after. `onClose` follows a popup. */
export function useSuggestedAddition(onClose?: () => void) {
  const { getState } = useAppStore();
  const { API_SITE_ID } = useEnv();
  const { RedirectToView } = useNavigate();
  const browse = useBrowseProducts();
  const { showToast } = useToast();
  const { isTurkey } = useLocalFeatureFlag();
  const { addProducts, handleHideProductAlreadyAddedToast } = useProductCounter();
  const [dialog, setDialog] = useState<Dialog>();
  // The toast would lie under the popup, so it waits until that closes.
  const isToastOwed = useRef(false);

  function sayAlreadyPresent() {
    isToastOwed.current = false;
    showToast({ type: ToastType.PRODUCT_ALREADY_PRESENT });
  }

  function close() {
    setDialog(undefined);
    const hasToast = addFeatureForCountry(keysForFeatureAddition.display_product_already_present_toast, API_SITE_ID);
    if (isToastOwed.current && hasToast) sayAlreadyPresent();
    onClose?.();
  }

  function goToBasket() {
    close();
    RedirectToView(stackViews.basketTab, { screen: views.basket });
  }

  function redirectToAllProducts() {
    close();
    browse();
  }

  const hide = () => setDialog(undefined);

  /** Asks first when the lines can't be ordered with the basket. What follows takes the question's place. */
  function add(lines: Lines, onAdded: (totals: Totals) => void, replaces = false): void {
    const fit = addProducts({ products: lines, replaces, isSuggestedOrder: true });
    const { config, extraData } = getState().productCart;
    if (fit.kind === 'asks') {
      const onConfirm = () => add(lines, onAdded, true);
      setDialog(
        fit.about === 'category'
          ? { kind: 'otherCategory', onConfirm }
          : { kind: 'SwitchingCategory', ...totalsOf(lines, extraData), onConfirm, onCancel: close },
      );
      return;
    }
    if (config.productAlreadyAdded) {
      isToastOwed.current = true;
      handleHideProductAlreadyAddedToast();
    }
    hide();
    onAdded(totalsOf(fit.products, extraData));
  }

  return {
    dialogs: { dialog, onDismiss: dialog?.kind === 'otherCategory' ? hide : close },
    goToBasket,
    add,

    /** The same, but outside Turkey an order that is in the basket already is added again only on request. */
    addOnce(lines: Lines, onAdded: (totals: Totals) => void) {
      // The second tap of a double one comes before the popup covers the button.
      if (dialog) return;
      const { productCart } = getState();
      const { isSoProductsAlreadyInBasket: isHeld, extraData } = productCart;
      if (isTurkey || !isHeld || fitInto(productCart, lines, API_SITE_ID).kind === 'asks') return add(lines, onAdded);
      const onConfirm = () => add(lines, sayAlreadyPresent);
      setDialog({ kind: 'RepeatExpressOrder', ...totalsOf(lines, extraData), onConfirm, onCancel: close });
    },

    report(kind: 'ExpressOrder' | 'SOExpressOrder', totals: Totals, onGoToBasket = goToBasket) {
      setDialog({ kind, ...totals, onConfirm: onGoToBasket, onCancel: redirectToAllProducts });
    },

    /** Nothing is suggested, so nothing was added: who goes on shopping stays where they are. */
    reportNone(isOfBeverages?: boolean) {
      const none = { count: 0, amount: 0, isBeverage: isOfBeverages };
      setDialog({ kind: 'SOExpressOrder', ...none, onConfirm: goToBasket, onCancel: close });
    },
  };
}
