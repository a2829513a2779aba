import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import type { SiteId } from '@/config/markets';
import type { BasketCatalogue } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { sumOf } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';
import { ProductsType, splitOrder } from '@/pricing/basket/warehouses';
import { BasketLines, quantityOf } from '@/pricing/promotions/basketLines';
import { GetFreeProductsByCart, GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetPointsByCart, GetPointsByProduct } from '@/pricing/promotions/promotionPoints';
import type { FreeProduct } from '@/pricing/promotions/types';

import { type BasketContent, getCartProductsAndSummary } from './summaries';

export const isBeverage = (categoryType: string | null | undefined) =>
  isSameCategoryType(categoryType, ProductsType.BEVERAGES);

const unitsOf = (gifts: readonly FreeProduct[]) => sumOf(gifts, ({ freeProductQty }) => freeProductQty);

/** The free goods and points of the lines, each by itself and all together. */
function earnedBy(lines: readonly CartItem[], { promotionRules, products }: BasketCatalogue, siteId: SiteId) {
  const { promotions, metadata } = promotionRules;
  const basket = new BasketLines(lines);
  const withTax = Boolean(metadata?.IsPromotionPurchaseAmountWithVAT) && showPricesWithOutTax(siteId);
  const gifts = GetFreeProductsByCart(basket, promotions, products, withTax);

  const productsData = lines.map(line => {
    const promotion = line.item?.discount?.promotion;
    const gift = GetFreeProductsByProduct(line.quantity, promotion);
    if (gift) gifts.push(gift);
    return {
      ...line,
      displayRank: line.displayRank ?? null,
      freeProductQuantity: gift?.freeProductQty ?? 0,
      promoRewardPoints: GetPointsByProduct(line.quantity, promotion)?.freeRewardPoints ?? 0,
    };
  });
  return {
    productsData,
    freeProductsCount: unitsOf(gifts),
    freeBeverageProductsCount: unitsOf(gifts.filter(({ product }) => isBeverage(product.categoryType))),
    promoRewardPoints: sumOf([...GetPointsByCart(basket, promotions), ...productsData], each => each.promoRewardPoints),
  };
}

/**
 * All that follows from what a basket holds, however it came to hold it. The work grows with the lines, never with the
 * catalogue.
 */
export function recompute(content: BasketContent, extraData: BasketCatalogue, siteId: SiteId = extraData.siteId) {
  const earned = earnedBy(content.productsData, extraData, siteId);
  const { productsData, freeProductsCount, freeBeverageProductsCount } = earned;
  const splitOrderDetails = splitOrder(productsData, extraData.splitRule, freeBeverageProductsCount);
  return {
    counted: {
      ...earned,
      splitOrderDetails,
      productsCount: quantityOf(productsData) + freeProductsCount + quantityOf(content.depositData ?? []),
    },
    priced: getCartProductsAndSummary({ ...content, productsData, splitOrderDetails }, extraData, siteId),
  };
}
