import type { SiteId } from '@/config/markets';
import type { BasketCatalogue } from '@/features/basket/types';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { sumOf } from '@/pricing/amounts';
import { earnedTogether } from '@/pricing/basket/cartPricing';
import type { CartItem } from '@/pricing/basket/types';
import { ProductsType, splitOrder } from '@/pricing/basket/warehouses';
import { quantityOf } from '@/pricing/promotions/basketLines';
import { GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetPointsByProduct } from '@/pricing/promotions/promotionPoints';
import type { FreeProduct } from '@/pricing/promotions/types';

import { type BasketContent, getCartProductsAndSummary, pricingOf } from './summaries';

export const isBeverage = (categoryType: string | null | undefined) =>
  isSameCategoryType(categoryType, ProductsType.BEVERAGES);

const unitsOf = (gifts: readonly FreeProduct[]) => sumOf(gifts, ({ freeProductQty }) => freeProductQty);

/** The line with what it earns by itself. One that has not changed stays the same record. */
function withOwnEarnings(line: CartItem): CartItem {
  const promotion = line.item?.discount?.promotion;
  const freeProductQuantity = GetFreeProductsByProduct(line.quantity, promotion)?.freeProductQty ?? 0;
  const promoRewardPoints = GetPointsByProduct(line.quantity, promotion)?.freeRewardPoints ?? 0;
  const isKnown =
    line.displayRank !== undefined &&
    line.freeProductQuantity === freeProductQuantity &&
    line.promoRewardPoints === promoRewardPoints;
  return isKnown ? line : { ...line, displayRank: line.displayRank ?? null, freeProductQuantity, promoRewardPoints };
}

const ownGiftOf = ({ item, quantity, freeProductQuantity }: CartItem) =>
  (freeProductQuantity && GetFreeProductsByProduct(quantity, item?.discount?.promotion)) || [];

/**
 * All that follows from what a basket holds, however it came to hold it. The work grows with the lines, never with the
 * catalogue.
 */
export function recompute(content: BasketContent, extraData: BasketCatalogue, siteId: SiteId = extraData.siteId) {
  const productsData = content.productsData.map(withOwnEarnings);
  const together = earnedTogether(productsData, pricingOf(extraData, siteId));
  const gifts = [...together.freeProducts, ...productsData.flatMap(ownGiftOf)];
  const freeProductsCount = unitsOf(gifts);
  const freeBeverageProductsCount = unitsOf(gifts.filter(({ product }) => isBeverage(product.categoryType)));
  const splitOrderDetails = splitOrder(productsData, extraData.splitRule, freeBeverageProductsCount);
  return {
    counted: {
      productsData,
      freeProductsCount,
      freeBeverageProductsCount,
      promoRewardPoints: sumOf([...together.points, ...productsData], each => each.promoRewardPoints),
      splitOrderDetails,
      productsCount: quantityOf(productsData) + freeProductsCount + quantityOf(content.depositData ?? []),
    },
    priced: getCartProductsAndSummary({ ...content, together, splitOrderDetails }, extraData, siteId),
  };
}
