import { CountrySiteId } from '@/config/markets';
import { moneyFormatter } from '@/pricing/money';
import type { ProductPricing } from '@/pricing/products/productPricing';
import { TaxType } from '@/pricing/products/taxes';
import type { Id, Product } from '@/pricing/products/types';
import type { PromotionField, PromotionRule } from '@/pricing/promotions/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';

// A larger catalogue has larger brands and longer lists, so that each product has as many promotions as before.
const BRANDS = 200;
const LISTED_SHARE = 1 / 250;

/** A catalogue as a store of Poland gets it. The numbers differ from product to product and from run to run never. */
export const productsFor = (count: number): Product[] =>
  Array.from({ length: count }, (_, id) => ({
    id,
    externalId: `P${id}`,
    displayName: { pl_PL: `Produkt ${id}` },
    brandId: id % BRANDS,
    categoryId: id % 10,
    outStock: id % 20 === 7,
    price: {
      basePrice: ((id * 37) % 4000) / 100 + 0.99,
      saleUoms: [{ name: 'Karton', code: 'KAR', conversionMultiplierToBase: 6 + (id % 4) * 6 }],
      tax: [
        { type: TaxType.VAT, value: 23, valueType: '%' },
        { type: TaxType.SUGAR, value: (id % 5) / 10, valueType: '%' },
      ],
      adjustments: [
        { id: `A${id % 9}`, type: 'ZD30', rate: -(id % 8), unit: '%' },
        { id: 'B', type: 'ZD31', rate: -0.05, unit: 'PLN' },
      ],
    },
  }));

/** The kinds that a store's promotions take turns in, each with its fields in their places. */
const kinds: { type: PromotionType; fields: PromotionField[]; isForBrand: boolean }[] = [
  { type: PromotionType.FixedPercentDiscount, fields: [{ buy_qty: 5 }, { fixed_discount: 7 }], isForBrand: true },
  {
    type: PromotionType.LayeredDiscount,
    fields: [
      { first_layered_discount: 3, buy_qty: 5 },
      { second_layered_discount: 6, buy_qty_second: 20 },
    ],
    isForBrand: true,
  },
  { type: PromotionType.BxGyPoints, fields: [{ buy_qty: 5 }, { point: 10 }], isForBrand: true },
  { type: PromotionType.FixedPercentDiscount, fields: [{ buy_qty: 3 }, { fixed_discount: 5 }], isForBrand: false },
  {
    type: PromotionType.BUYXGETY,
    fields: [{ buy_qty: 6 }, { reward_qty: 1 }, {}, { gift_product: 0 }, { max_allowed_items: 3 }],
    isForBrand: false,
  },
];

/** Promotions on brands and on lists of products, spread over the catalogue. */
export function rulesFor(count: number, products: readonly Product[]): PromotionRule[] {
  const listLength = products.length * LISTED_SHARE;
  return Array.from({ length: count }, (_, id) => {
    const { type, fields, isForBrand } = kinds[id % kinds.length] ?? { type: '', fields: [], isForBrand: true };
    const listed: Id[] = Array.from({ length: listLength }, (_entry, index) => (id * 31 + index * 7) % products.length);
    const condition = isForBrand
      ? { type: PromoConditionType.Brand, id: (id * 7) % BRANDS }
      : { type: PromoConditionType.Product, products: listed };
    return {
      id: `R${id}`,
      startDate: '2020-01-01T00:00:00Z',
      endDate: '2120-01-01T00:00:00Z',
      actions: [{ type, fields }],
      conditions: [condition],
    };
  });
}

export const siteId = CountrySiteId.Poland;

export const pricing: ProductPricing = {
  siteId,
  currentLanguageCode: 'pl_PL',
  currencyFormat: moneyFormatter({ siteId, currencyType: 'pl-PL', currencyCode: 'PLN' }).currencyFormat,
};
