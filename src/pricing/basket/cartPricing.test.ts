/*
 * Checks how GetCartProducts turns basket lines into priced ones: amounts for the whole quantity,
 * discounts, free goods, points and the ids of the promotions that applied. Most tests share one
 * small catalogue and four promotions, from which a test store builds the lines. The last test
 * prices the same product again and again under a changing context, to show that no earlier result
 * leaks into a later one.
 */
import { CountrySiteId } from '@/config/markets';
import type { Product, ProductPrice } from '@/pricing/products/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion, testStore } from '@/pricing/testStore';

import { type CartPricingContext, GetCartProducts } from './cartPricing';

/**
 * `Product` is already the name of an imported type here, so the condition goes by `listed`.
 */
const { Product: listed, Brand } = PromoConditionType;
const siteId = CountrySiteId.Turkey;

/**
 * A and B share a brand, so promotions on that brand count their quantities together. The gift is
 * a case of six at 2, worth 12, with 0.05 eco tax on each piece.
 */
const products: Product[] = [
  { id: 'A', brandId: 1, categoryType: 'SNACK', price: { basePrice: 100 } },
  { id: 'B', brandId: 1, price: { basePrice: 50 } },
  {
    id: 'gift',
    price: {
      basePrice: 2,
      saleUoms: [{ conversionMultiplierToBase: 6 }],
      tax: [{ type: 'Eco Tax', value: 0.05, valueType: 'Flat' }],
    },
  },
];
const gift = promotion(
  'G',
  PromotionType.BUYXGETY,
  [{ buy_qty: 6 }, { reward_qty: 1 }, {}, { gift_product: 'gift' }],
  [{ type: listed, products: ['A'] }],
);
const ordinary = promotion(
  'F',
  PromotionType.FixedPercentDiscount,
  [{ buy_qty: 1 }, { fixed_discount: 10 }],
  [{ type: Brand, id: 1 }],
);
const layered = promotion(
  'L',
  PromotionType.LayeredDiscount,
  [{ first_layered_discount: 50, buy_qty: 8 }],
  [{ type: Brand, id: 1 }],
);
const points = promotion(
  'P',
  PromotionType.BxGyPoints,
  [{ buy_qty: 2 }, { point: 5 }],
  [{ type: listed, products: ['B'] }],
);

test('a line is priced for its whole quantity', () => {
  const price: ProductPrice = {
    basePrice: 10,
    saleUoms: [{ conversionMultiplierToBase: 6 }],
    tax: [{ type: 'VAT', value: 20, valueType: '%' }],
    depositPrice: 0.242,
  };
  const { basket } = testStore('Russia', [{ id: 1, price }], [], { welcomeDiscountPercent: 10 });
  // Three cases of six at 10 are 180. The welcome discount of 18 lowers the taxable amount to 162,
  // hence 32.40 tax, but is not taken off the net price: 180 + 32.40 = 212.40. The deposit is
  // charged per case and stays unrounded, 3 x 0.242.
  const cart = GetCartProducts(basket({ 1: 3 }), {
    siteId: CountrySiteId.Russia,
    welcomeDiscount: { percent: 10, promoId: 'W' },
  });
  expect(cart.promoIds).toEqual(['W']);
  expect(cart.cartproducts).toMatchObject([
    {
      quantity: 3,
      derivedPrice: 180,
      derivedNetPrice: 212.4,
      derivedTax: 32.4,
      welcomeDiscount: 18,
      depositTotal: 0.726,
      freeProduct: null,
      promotionsKeys: null,
    },
  ]);
});

test('promotions of all kinds on one basket', () => {
  const promotions = [gift, ordinary, layered, points];
  // Six of A earn the gift and two of B the points, but only the eight together reach the tier of
  // the layered discount.
  const lines = testStore('Turkey', products, promotions).basket({ A: 6, B: 2 });
  const { cartproducts, promoIds, productsWithPromoPoints } = GetCartProducts(lines, { siteId, promotions, products });

  expect(promoIds).toEqual(['G', 'F', 'L', 'P']);
  expect(productsWithPromoPoints).toEqual([
    { products: ['B'], points: 5, buyQty: 2, rewardPoints: 5, pointsMultiplier: 0 },
  ]);
  // 100 less 10 % is 90, less 50 % is 45
  expect(cartproducts).toMatchObject([
    {
      derivedNetPrice: 270,
      derivedPromoDiscount: { fixedDiscount: 60, layered: 270, layeredCombination: 0, buyXGetY: 12 },
      layeredDiscountPercent: 50,
      freeProduct: { product: { id: 'gift' }, freeProductQty: 1 },
    },
    { derivedNetPrice: 45, derivedPromoDiscount: { fixedDiscount: 10, layered: 45, buyXGetY: 0 } },
  ]);
});

// Six pieces at 2 make 12, and 6 x 0.05 eco tax makes 12.30. A catalogue priced per case already
// means the whole case by 2, so nothing is multiplied.
test.each<[string, Partial<CartPricingContext>, number]>([
  ['per case', {}, 12],
  ['per case, with the eco tax of the internal warehouse', { splitRule: { type: 'Internal' } }, 12.3],
  ['with a catalogue priced per case', { excludeConversionMultiplier: true }, 2],
])('a free product is worth its price %s', (_name, context, value) => {
  const promotions = [gift];
  const lines = testStore('Turkey', products, promotions).basket({ A: 6 });
  const { cartproducts } = GetCartProducts(lines, { siteId, promotions, products, ...context });
  expect(cartproducts[0]?.derivedPromoDiscount.buyXGetY).toBe(value);
});

test('returned goods earn nothing', () => {
  const promotions = [gift, ordinary, layered, points];
  // Twenty of A would pass the thresholds of the gift and of both discounts if they were sold. As
  // returns they keep the full 20 x 100.
  const lines = testStore('Turkey', products, promotions).basket({ A: 20 });
  expect(GetCartProducts(lines, { siteId, promotions, products, isReturn: true })).toMatchObject({
    freeProducts: [],
    promoIds: [],
    productsWithPromoPoints: [],
    cartproducts: [{ derivedNetPrice: 2000, freeProduct: null, freeReward: null, layeredDiscountPercent: null }],
  });
});

test('a redeemed reward costs nothing, and a priced product can name its welcome discount apart', () => {
  // These lines are written by hand because their items carry ready amounts per unit. Four of B
  // cost 4 x 3, and the welcome discount of 4 x 0.50 is reported beside that, not subtracted.
  const lines = [
    { id: 'reward', item: { id: 'reward', isRewardProduct: true }, quantity: 1 },
    { id: 'B', item: { id: 'B', netPriceValue: 3, discount: { welcomeDiscount: { value: 0.5 } } }, quantity: 4 },
  ];
  expect(GetCartProducts(lines, { siteId }).cartproducts).toMatchObject([
    { derivedNetPrice: 0, derivedTax: 0, welcomeDiscount: 0 },
    { derivedNetPrice: 12, welcomeDiscount: 2 },
  ]);
  // A missing basket gives empty lists, not an error.
  expect(GetCartProducts(undefined, { siteId })).toMatchObject({ cartproducts: [], promoIds: [] });
});

test('a line follows the basket around it', () => {
  const fromSeven = promotion(
    'F',
    PromotionType.FixedPercentDiscount,
    [{ buy_qty: 7 }, { fixed_discount: 20 }],
    [{ type: Brand, id: 1 }],
  );
  const promotions = [gift, fromSeven, layered];
  // Six at 100.44 are 602.64, which tells rounding to whole units (603) from rounding to one
  // decimal (602.6). At 100 the two would look the same.
  const priced: Product[] = products.map(product =>
    product.id === 'A' ? { ...product, price: { basePrice: 100.44 } } : product,
  );
  // One store serves all the steps, so A's record is shared between them.
  const { basket } = testStore('Turkey', priced, promotions);

  // The product's record stays the same, so what its line has cost before must not show.
  const changes: [change: Partial<CartPricingContext> & { B?: number }, net: number, gift: number][] = [
    [{}, 602.64, 12],
    [{ B: 1 }, 482.112, 12],
    [{ B: 2 }, 241.056, 12],
    [{ B: 0 }, 602.64, 12],
    [{ splitRule: { type: 'Internal' } }, 602.64, 12.3],
    [{ excludeConversionMultiplier: true }, 602.64, 2.05],
    [{ siteId: CountrySiteId.Brazil }, 603, 2.05],
    [{ totalPriceDecimalPlaces: 1 }, 602.6, 2.05],
    [{ isReturn: true }, 602.6, 0],
  ];
  let context: CartPricingContext & { B: number } = { siteId, promotions, products, B: 0 };
  for (const [change, derivedNetPrice, buyXGetY] of changes) {
    // Changes pile up: each step keeps what the earlier ones set. The gift is at 2.05 from the
    // sixth step on because the internal rule of the fifth still adds its eco tax. Reordering the
    // rows would change the expected amounts.
    context = { ...context, ...change };
    // With B at 1 the brand reaches seven pieces and 20 % comes off, at 2 it reaches eight and the
    // 50 % tier applies, and at 0 the full price must return.
    const { cartproducts } = GetCartProducts(basket({ A: 6, B: context.B }), context);
    expect(cartproducts[0]).toMatchObject({ derivedNetPrice, derivedPromoDiscount: { buyXGetY } });
  }
});
