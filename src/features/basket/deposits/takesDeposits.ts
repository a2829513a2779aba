import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { ProductCartState } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { ProductsType } from '@/pricing/basket/warehouses';

/** Racks go back with snacks; Turkey's away-from-home stores hand back crates with their beverages. */
export function takesDeposits(basket: ProductCartState, isAfhStore: boolean | undefined, siteId: SiteId): boolean {
  if (basket.extraData.formattedProducts.length === 0) return false;
  // Most markets give a basket no type, and their racks must not be credited unseen.
  const type =
    basket.cartType ??
    basket.cartProducts.cartproducts.find(({ product }) => !product.isRewardProduct)?.product.categoryType;
  const areCrates = isAfhStore && useFeatureFlags(siteId).isDepositProductTypeBeverage;
  return isSameCategoryType(type, areCrates ? ProductsType.BEVERAGES : ProductsType.SNACKS);
}
