/*
 * Puts the question that fits a basket conflict, or draws nothing when there is none. A route type
 * conflict gets the pop-up that shows the basket's count, and other conflicts get the modal for
 * products already in the basket. Both lead to the same two answers: one replaces the basket, and
 * closing or shopping on keeps it.
 */
import { useEnv } from '@/config/build';
import { ExpressOrderPopUpType } from '@/config/constants/orders';
import type { Conflict } from '@/features/basket/lines/oneOrder';
import { AddAllToBasketModal } from '@/features/orders/components/AddAllToBasketModal';
import { SuggestedOrderPopUp } from '@/features/orders/components/SuggestedOrderPopUp';
import { useAppSelector } from '@/state/hooks';
import type { Translations } from '@/translations/useTranslation';

interface Question {
  translate: Translations['Translate'];
  onReplace(): void;
  onKeep(): void;
}

/** Mounted only while it asks, so that no card watches the basket's count. */
function OtherRouteType({ translate, onReplace, onKeep }: Question) {
  // Read from the store here and not in the parent, so a changed count redraws just an open
  // question.
  const count = useAppSelector(state => state.productCart.productsCount);
  const { API_SITE_ID } = useEnv();
  return (
    <SuggestedOrderPopUp
      visible
      PopupType={ExpressOrderPopUpType.AddingProductsFromOtherCategory}
      count={count}
      translate={translate}
      API_SITE_ID={API_SITE_ID}
      onAddToBasket={onReplace}
      onContinueShoppingClick={onKeep}
      onDismiss={onKeep}
    />
  );
}

/** Asks whether the basket is to be given up for products that can't be ordered with it. */
export function BasketQuestion({ about, ...question }: Question & { about: Conflict | undefined }) {
  // Narrows `about` for the lines below, and keeps both pop-ups unmounted without a conflict.
  if (!about) return null;
  if (about === 'routeType') return <OtherRouteType {...question} />;
  return (
    <AddAllToBasketModal
      visible
      PopupType="AlreadyInBasket"
      translate={question.translate}
      onGoToBasket={question.onReplace}
      onContinueShoppingClick={question.onKeep}
      onCloseModal={question.onKeep}
    />
  );
}
