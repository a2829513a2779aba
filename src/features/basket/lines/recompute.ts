import type { SiteId } from '@/config/markets';
import type { BasketCatalogue } from '@/features/basket/types';
import { sumOf } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';
import { quantityOf } from '@/pricing/promotions/basketLines';
import { GetFreeProductsByProduct, GetTotalFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetPointsByProduct } from '@/pricing/promotions/promotionPoints';

import { type BasketContent, getCartProductsAndSummary } from './summaries';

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

/**
 * All that follows from what a basket holds, however it came to hold it. The work grows with the lines, never with the
 * catalogue.
 */
export function recompute(content: BasketContent, extraData: BasketCatalogue, siteId: SiteId = extraData.siteId) {
  const productsData = content.productsData.map(withOwnEarnings);
  const priced = getCartProductsAndSummary({ ...content, productsData }, extraData, siteId);
  const { cartproducts, freeProducts, productsWithPromoPoints = [] } = priced.cartProducts;
  const freeProductsCount =
    GetTotalFreeProductsByProduct(cartproducts) + sumOf(freeProducts, gift => gift.freeProductQty);
  return {
    ...priced,
    productsData,
    freeProductsCount,
    promoRewardPoints: sumOf(productsWithPromoPoints, ({ points }) => points),
    productsCount: quantityOf(productsData) + freeProductsCount + quantityOf(content.depositData ?? []),
  };
}
