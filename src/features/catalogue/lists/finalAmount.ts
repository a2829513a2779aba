import { excludeVAT } from '@/config/byMarket/marketRules';
import type { BasketCatalogue, BasketFeatureFlags, SuggestedOrderLine } from '@/features/basket/types';
import { GetBasketPageSummary, GetBasketSummary } from '@/pricing/basket/basketSummary';
import { GetCartProducts } from '@/pricing/basket/cartPricing';

interface SuggestedOrder {
  suggestedProducts?: readonly SuggestedOrderLine[];
  extraData?: Partial<Pick<BasketCatalogue, 'promotionRules' | 'welcomeDiscount' | 'products' | 'siteId'>> & {
    featureFlags?: Partial<BasketFeatureFlags>;
  };
}

/**
 * What the basket page would show as the total of these lines if the internal warehouse delivered them all. Under a split
 * rule the external one's beverages can cost a little more or less there.
 */
export function getFinalAmount({ suggestedProducts = [], extraData = {} }: SuggestedOrder): number {
  if (suggestedProducts.length === 0) return 0;
  const { promotionRules, welcomeDiscount, siteId, featureFlags = {} } = extraData;
  const { totalPriceDecimalPlaces = 2, excludeConversionMultiplier } = featureFlags;

  const lines = suggestedProducts.map(({ id, product, quantity, displayRank = null }) => ({
    id,
    item: product,
    quantity,
    displayRank,
  }));
  const products = GetCartProducts(lines, {
    siteId,
    promotions: promotionRules?.promotions,
    welcomeDiscount,
    products: extraData.products,
    IsPromotionPurchaseAmountWithVAT: promotionRules?.metadata?.IsPromotionPurchaseAmountWithVAT,
    excludeConversionMultiplier,
    totalPriceDecimalPlaces,
  });
  if (products.cartproducts.length === 0) return 0;

  const summarise = excludeVAT(siteId) ? GetBasketPageSummary : GetBasketSummary;
  return summarise({ products, totalPriceDecimalPlaces, siteId }).finalAmount;
}
