import { getProductPrice } from '@/pricing/basket/warehouses';
import { useAppSelector } from '@/state/hooks';

/** Whether the external warehouse's prices hold for a product, by the store's split rule and what the basket holds. */
export const useIsExternalPrice = (categoryType: string | null | undefined): boolean =>
  useAppSelector(state => getProductPrice(state.productCart, false, true, categoryType, state.order.splitRule));
