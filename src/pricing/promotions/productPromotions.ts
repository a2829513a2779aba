/*
 * Works out which promotions a product has and what its percentages make of the price. The
 * promotions bound to the product are looked up in a list grouped once, split into online and
 * ordinary ones, and cut down to the first of each type. A sale unit then passes through the
 * percentages, each step handing a lowered price to the next, while the other kinds are passed on
 * without a calculated price. No quantity is looked at, so an entry says what a promotion offers,
 * not that a basket has earned it.
 */
import type { SiteId } from '@/config/markets';
import { minus, times } from '@/pricing/amounts';
import type { Id, Product } from '@/pricing/products/types';
import { type Amount, GetPercentAndValue } from '@/utils/decimals';

import {
  getLayeredCombinationPricing,
  getLayeredPriceData,
  getLayeredPricing,
  type SaleUnit,
} from './percentagePrices';
import { actionOf, promotionField } from './promotionFields';
import type { LayeredPriceData, ProductPromotion, ProductPromotionEntry, PromotionalProduct } from './types';
import { PromotionType } from './vocabulary';

/**
 * Shared by all kinds that a product lacks. It has no fields, so a missing promoId is what tells a
 * reader that there is no promotion.
 */
const noPromotion: ProductPromotionEntry = Object.freeze({});

/**
 * One object serves all products without promotions, and its fixed part is also handed out by
 * itself, so whoever receives them must only read.
 */
const noPromotions: Readonly<ProductPromotion> = Object.freeze({
  buyXGetY: noPromotion,
  buyXGetYFromList: noPromotion,
  fixed: { value: 0, percent: 0 },
  productCombGetY: noPromotion,
  productListDiscount: noPromotion,
  buyXAmountGetY: noPromotion,
  layered: noPromotion,
  fixedDiscount: noPromotion,
  onlineFixedDiscount: noPromotion,
  layeredCombination: noPromotion,
  bXgYPoints: noPromotion,
});

type PromotionalProducts = readonly PromotionalProduct[];

/**
 * The grouping is remembered for the list object itself. A list changed in place would keep its
 * old groups, so new promotions need a new array. The weak keys let a list that is no longer used
 * be freed together with its groups.
 */
const byProduct = new WeakMap<PromotionalProducts, Map<Id | null, PromotionalProduct[]>>();

/** A catalogue is priced against one list, so the list is sorted by product once. */
function promotionsOf(productId: Id, promos: PromotionalProducts): PromotionalProducts | undefined {
  let products = byProduct.get(promos);
  if (!products) {
    products = new Map();
    for (const promo of promos) {
      // Appending keeps the order of the list within a product, which later decides which
      // promotion of a type is the first.
      const bound = products.get(promo.productId);
      if (bound) bound.push(promo);
      else products.set(promo.productId, [promo]);
    }
    byProduct.set(promos, products);
  }
  return products.get(productId);
}

interface PricedProduct {
  product: Product;
  promos: PromotionalProducts | null | undefined;
  /** Of one base unit, after the store's agreements. */
  price: number;
  siteId: SiteId;
  /**
   * Turns the price of a base unit into that of a sale unit: 10 with a multiplier of 6 gives 60.
   */
  conversionMultiplierToBase: number;
  /** Of one sale unit. */
  welcomeDiscount: number;
  isReturnable: boolean;
}

/** The promotions of a product: the first of each kind, with the prices that percentages give. */
export function GetPromotionOnProduct(priced: PricedProduct): ProductPromotion {
  const { product, promos, price, siteId, conversionMultiplierToBase, welcomeDiscount, isReturnable } = priced;
  // Returnable products get no promotions at all, just like products that the list does not name.
  const bound = isReturnable || !promos ? undefined : promotionsOf(product.id, promos);
  if (!bound) return noPromotions;

  const { ordinary, online } = firstOfEachType(bound);

  // Each kind of percentage is taken off what the ones before it left: online, ordinary, layered.
  const unit: SaleUnit = {
    price: times(price, conversionMultiplierToBase),
    tax: product.price?.tax,
    siteId,
    welcomeDiscount,
    conversionMultiplierToBase,
  };
  // The order of these steps sets the result. With 100, 10 % online and 20 % ordinary, the online
  // step takes 10, the ordinary step takes 18 from the remaining 90, and the layered kinds start
  // at 72. Both layered kinds start from that same price, so neither lowers the other.
  const onlineFixedDiscount = fixedPercentage(online.get(PromotionType.FixedPercentDiscount), unit, true);
  const afterOnline = afterDiscount(unit, onlineFixedDiscount);
  const fixedDiscount = fixedPercentage(ordinary.get(PromotionType.FixedPercentDiscount), afterOnline, false);
  const afterBoth = afterDiscount(afterOnline, fixedDiscount);

  return {
    buyXGetY: entryOf(ordinary.get(PromotionType.BUYXGETY)),
    buyXGetYFromList: entryOf(ordinary.get(PromotionType.BuyXGetYFromList)),
    fixed: fixedPromotion(ordinary.get(PromotionType.FIXED), product),
    productCombGetY: entryOf(ordinary.get(PromotionType.ProductCombinationDiscount)),
    productListDiscount: entryOf(ordinary.get(PromotionType.ProductListDiscount)),
    buyXAmountGetY: entryOf(ordinary.get(PromotionType.BuyXAmountGetYItem)),
    layered: layeredPercentage(ordinary.get(PromotionType.LayeredDiscount), afterBoth, getLayeredPricing),
    fixedDiscount,
    onlineFixedDiscount,
    layeredCombination: layeredPercentage(
      ordinary.get(PromotionType.LayeredAndPercentageDiscount),
      afterBoth,
      getLayeredCombinationPricing,
    ),
    bXgYPoints: entryOf(ordinary.get(PromotionType.BxGyPoints)),
  };
}

/**
 * Only a value of exactly true makes a promotion online; a text or a missing field leaves it
 * ordinary. Online and ordinary are kept apart so that a product can have one fixed percentage of
 * each.
 */
function firstOfEachType(promotions: PromotionalProducts) {
  const ordinary = new Map<string | undefined, PromotionalProduct>();
  const online = new Map<string | undefined, PromotionalProduct>();
  for (const promotion of promotions) {
    const action = actionOf(promotion);
    const firsts = promotionField(action, 'onlineDiscount') === true ? online : ordinary;
    if (!firsts.has(action?.type)) firsts.set(action?.type, promotion);
  }
  return { ordinary, online };
}

/**
 * Takes off the discount amount instead of continuing with the calculated price, because that
 * price can already include tax, as 108 for a net 90 does, and the next step would tax it again.
 * Without a discount the same unit goes on unchanged.
 */
const afterDiscount = (unit: SaleUnit, { fixedPricing }: ProductPromotionEntry): SaleUnit =>
  fixedPricing?.discount ? { ...unit, price: minus(unit.price, fixedPricing.discount) } : unit;

/** What percentages add to the entry. */
interface Percentages {
  layeredPricing?: readonly LayeredPriceData[];
  fixedPricing?: LayeredPriceData;
  fixedPercentDiscount?: Amount;
}

/**
 * A promotion that is found has empty pricing fields even when it is no percentage, and the values
 * given by the caller come last so that they replace these.
 */
function entryOf(promotion: PromotionalProduct | undefined, percentages: Percentages = {}): ProductPromotionEntry {
  if (!promotion) return noPromotion;
  return {
    promo: actionOf(promotion),
    promoCondition: promotion.conditions,
    freeProduct: promotion.freeProduct,
    promoId: promotion.id,
    layeredPricing: [],
    fixedPricing: {},
    fixedPercentDiscount: 0,
    ...percentages,
  };
}

function fixedPercentage(promotion: PromotionalProduct | undefined, unit: SaleUnit, isOnline: boolean) {
  if (!promotion) return noPromotion;
  const fixedPercentDiscount = promotionField(actionOf(promotion), 'fixed_discount');
  // An ordinary promotion can carry this mark too. It changes the flag in the result, not the step
  // at which the percentage is taken off.
  const isOnlineFixedPromo = isOnline || (promotion.isOnlineFixedPromo ?? false);
  const fixedPricing = { isOnlineFixedPromo, ...getLayeredPriceData(unit, fixedPercentDiscount) };
  return entryOf(promotion, { fixedPricing, fixedPercentDiscount });
}

/**
 * The two layered kinds differ only in how their prices are calculated, so that function is passed
 * in.
 */
function layeredPercentage(
  promotion: PromotionalProduct | undefined,
  unit: SaleUnit,
  pricing: (promotion: PromotionalProduct, unit: SaleUnit) => LayeredPriceData[],
) {
  return promotion ? entryOf(promotion, { layeredPricing: pricing(promotion, unit) }) : noPromotion;
}

/** An amount or a percentage off the price that the catalogue sent. */
function fixedPromotion(promotion: PromotionalProduct | undefined, { price }: Product): ProductPromotion['fixed'] {
  // Gives value and percent as 0 instead of an empty entry, so both can be used in sums without a
  // check.
  if (!promotion) return noPromotions.fixed;
  const action = actionOf(promotion);
  const { value, percent } = GetPercentAndValue(
    price?.basePrice,
    promotionField(action, 'percent'),
    promotionField(action, 'amount'),
  );
  return { value, percent: Number(percent), promoId: promotion.id };
}
