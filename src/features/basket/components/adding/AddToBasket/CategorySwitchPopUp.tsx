/*
 * Asks whether to switch the basket to products of another category, and names how many it holds
 * now. The popup is visible for as long as this is mounted, so the parent closes it by unmounting.
 * Continuing to shop and dismissing both count as a cancel.
 */
import { useEnv } from '@/config/build';
import { ExpressOrderPopUpType } from '@/config/constants/orders';
import { SuggestedOrderPopUp } from '@/features/orders/components/SuggestedOrderPopUp';
import { useAppSelector } from '@/state/hooks';
import type { Translations } from '@/translations/useTranslation';

interface CategorySwitchPopUpProps {
  translate: Translations['Translate'];
  onSwitch(): void;
  onCancel(): void;
}

/** Mounted only while it asks, so that no card watches the basket's count. */
export function CategorySwitchPopUp({ translate, onSwitch, onCancel }: CategorySwitchPopUpProps) {
  // Follows the store while the question is open, so the number stays current.
  const count = useAppSelector(state => state.productCart.productsCount);
  const { API_SITE_ID } = useEnv();
  return (
    <SuggestedOrderPopUp
      visible
      PopupType={ExpressOrderPopUpType.AddingProductsFromOtherCategory}
      count={count}
      translate={translate}
      API_SITE_ID={API_SITE_ID}
      onAddToBasket={onSwitch}
      onContinueShoppingClick={onCancel}
      onDismiss={onCancel}
    />
  );
}
