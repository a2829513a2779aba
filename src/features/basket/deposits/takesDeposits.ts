import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { holdsType } from '@/features/basket/lines/oneOrder';
import type { ProductCartState } from '@/features/basket/types';
import { ProductsType } from '@/pricing/basket/warehouses';

/** Racks go back with snacks; Turkey's away-from-home stores hand back crates with their beverages. */
export function takesDeposits(basket: ProductCartState, isAfhStore: boolean | undefined, siteId: SiteId): boolean {
  if (basket.extraData.formattedProducts.length === 0) return false;
  // None must be credited unseen.
  if (basket.depositCount > 0) return true;
  const areCrates = isAfhStore && useFeatureFlags(siteId).isDepositProductTypeBeverage;
  return holdsType(basket.productsData, areCrates ? ProductsType.BEVERAGES : ProductsType.SNACKS);
}
