/*
 * Turns the one open dialog into the matching popup, or into nothing when there is none. The kind
 * of dialog picks the component and, for the second popup, also its PopupType.
 */
import { useEnv } from '@/config/build';
import { AddAllToBasketModal } from '@/features/orders/components/AddAllToBasketModal';
import { SuggestedOrderPopUp } from '@/features/orders/components/SuggestedOrderPopUp';
import { cappedCount } from '@/features/orders/components/SuggestedOrderPopUp/CartPlate';
import type { Dialog } from '@/features/suggestedOrder/hooks/useSuggestedAddition';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

/** The question or the result that `useSuggestedAddition` has open. */
export function SuggestedOrderDialogs({ dialog, onDismiss }: { dialog?: Dialog; onDismiss(): void }) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  const { API_SITE_ID } = useEnv();

  if (!dialog) return null;
  // Returning here narrows the type, so that the code below can read count, amount, isBeverage and
  // onCancel. In this popup continuing and closing both dismiss; in the other one continuing calls
  // dialog.onCancel, and only dismissal calls onDismiss.
  if (dialog.kind === 'otherCategory') {
    return (
      <AddAllToBasketModal
        visible
        PopupType="AlreadyInBasket"
        translate={texts}
        onGoToBasket={dialog.onConfirm}
        onContinueShoppingClick={onDismiss}
        onCloseModal={onDismiss}
      />
    );
  }
  return (
    <SuggestedOrderPopUp
      visible
      PopupType={dialog.kind}
      translate={texts}
      API_SITE_ID={API_SITE_ID}
      count={cappedCount(dialog.count)}
      totalAmount={currencyFormat(dialog.amount)}
      isBeverageClick={dialog.isBeverage}
      onGoToBasket={dialog.onConfirm}
      onContinueShoppingClick={dialog.onCancel}
      onDismiss={onDismiss}
    />
  );
}
