import { useRef, useState } from 'react';

import { useEnv } from '@/config/build';
import { ToastType } from '@/config/codes/toastTypes';
import type { ExpressOrderPopUpType } from '@/config/constants/orders';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { stackViews, views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { ListAddition } from '@/features/basket/types';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppStore } from '@/state/hooks';
import type { ValueOf } from '@/utils/values';

interface Totals {
  count: number;
  amount: number;
  isBeverage?: boolean;
}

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
  const { addPreviousOrderToCart, handleHideProductAlreadyAddedToast } = useProductCounter();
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

  return {
    dialogs: { dialog, onDismiss: dialog?.kind === 'otherCategory' ? hide : close },
    goToBasket,

    add(list: Omit<ListAddition, 'featureFlags' | 'enableSort'>) {
      addPreviousOrderToCart({ isSoProductsAlreadyInBasket: true, ...list, enableSort: true });
      if (!getState().productCart.config.productAlreadyAdded) return;
      isToastOwed.current = true;
      handleHideProductAlreadyAddedToast();
    },

    report(kind: 'ExpressOrder' | 'SOExpressOrder', totals: Totals, onGoToBasket = goToBasket) {
      setDialog({ kind, ...totals, onConfirm: onGoToBasket, onCancel: redirectToAllProducts });
    },

    /** Nothing is suggested, so nothing was added: who goes on shopping stays where they are. */
    reportNone(isBeverage?: boolean) {
      setDialog({ kind: 'SOExpressOrder', count: 0, amount: 0, isBeverage, onConfirm: goToBasket, onCancel: close });
    },

    askRepeat(totals: Totals, addAgain: () => void) {
      function onConfirm() {
        hide();
        addAgain();
        sayAlreadyPresent();
      }
      setDialog({ kind: 'RepeatExpressOrder', ...totals, onConfirm, onCancel: close });
    },

    askSwitch(totals: Totals, change: () => void) {
      function onConfirm() {
        hide();
        change();
      }
      setDialog({ kind: 'SwitchingCategory', ...totals, onConfirm, onCancel: close });
    },

    /** `replace` reports its result, which takes the question's place. */
    askOtherCategory: (replace: () => void) => setDialog({ kind: 'otherCategory', onConfirm: replace }),
  };
}
