/*
 * Builds promotion rules and a small priced shop for tests. testStore works out the promotional
 * products first, hands them to the pricing settings and prices each product once. The basket
 * function it returns then picks from those priced products, so baskets of one store share the
 * same item objects.
 */
import { CountrySiteId, type Market } from '@/config/markets';

import type { CartItem } from './basket/types';
import { GetOrderProduct } from './products/orderProduct';
import type { ProductPricing } from './products/productPricing';
import type { Id, Product } from './products/types';
import { GetPromotionalProducts } from './promotions/promotionalProducts';
import type { PromotionCondition, PromotionField, PromotionRule } from './promotions/types';

/** A promotion that runs now. */
export const promotion = (
  id: Id,
  type: string,
  fields: PromotionField[],
  conditions: PromotionCondition[],
  more: Partial<PromotionRule> = {},
): PromotionRule => ({
  id,
  startDate: '2020-01-01T00:00:00Z',
  endDate: '2120-01-01T00:00:00Z',
  actions: [{ type, fields }],
  conditions,
  ...more,
});

/** Fills a basket from a catalogue that is priced for tests as the app prices it. */
export function testStore(
  market: Market,
  products: Product[],
  promotions: PromotionRule[] = [],
  settings: Partial<ProductPricing> = {},
) {
  const { promotionalProducts } = GetPromotionalProducts({ promotions }, products);
  // The settings come last and can replace any value here, even promotionalProducts; the store
  // still returns the list derived from the promotions.
  const pricing: ProductPricing = {
    siteId: CountrySiteId[market],
    currentLanguageCode: 'en',
    currencyFormat: String,
    promotionalProducts,
    ...settings,
  };
  const priced = products.map(product => GetOrderProduct(product, pricing));
  // Lines follow the order of the catalogue, not of the quantities, and an id outside the
  // catalogue adds nothing.
  const basket = (quantities: Readonly<Record<Id, number | undefined>>): CartItem[] =>
    priced.flatMap(item => {
      const quantity = quantities[item.id];
      // A missing quantity or 0 gives an empty array, which flatMap drops, so the basket has no
      // line for it.
      return quantity ? [{ id: item.id, item, quantity }] : [];
    });
  return { priced, basket, promotionalProducts };
}
