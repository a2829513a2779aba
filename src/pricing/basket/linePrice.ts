/*
 * Prices one basket line and remembers the result for its product record. priceOfLine collects the
 * line's inputs beside the product, compares them with those of the last call, and lets
 * workOutPrice run only when one differs. That multiplies the product's unit amounts by the
 * quantity, lets reached percentage discounts replace the net price and taxes, and adds the gifts
 * and points that the line earns alone. An input that the calculation newly reads has to join the
 * compared terms too, or an outdated price could come back.
 */
import { roundTax } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { dividedBy, minus, times } from '@/pricing/amounts';
import type { Id } from '@/pricing/products/types';
import type { BasketLines } from '@/pricing/promotions/basketLines';
import { GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';
import { GetPointsByProduct } from '@/pricing/promotions/promotionPoints';
import { type ReachedDiscount, reachedDiscounts, takenOff } from '@/pricing/promotions/reachedDiscounts';
import { percentagesOf } from '@/pricing/promotions/readings';
import type { AppliedLayeredTier, ProductPromotion } from '@/pricing/promotions/types';
import { type Amount, convertToFixed } from '@/utils/decimals';

import { valueOfFreeGoods } from './freeGoodsValue';
import type { BasketProduct, CartItem, CartProduct, SplitOrderDetails, StoreSplitRule } from './types';
import { CheckIfIncludeEcoTax } from './warehouses';

/** What a line is priced with. */
export interface LineContext {
  siteId: SiteId;
  splitRule?: StoreSplitRule;
  /**
   * With the split rule it decides only whether the line's own free goods are valued with eco tax;
   * the other amounts here do not depend on it.
   */
  splitOrderDetails?: SplitOrderDetails | null;
  /** The catalogue's base prices are for sale units. */
  excludeConversionMultiplier?: boolean;
  /** The store gives these goods back: they earn nothing. */
  isReturn?: boolean;
  /**
   * Read only in markets where roundTax holds; when missing it counts as 0, which gives whole
   * amounts.
   */
  totalPriceDecimalPlaces?: Amount;
}

interface LinePrice {
  priced: CartProduct;
  /** The percentages that have applied to the line. */
  promoIds: (Id | undefined)[];
  /**
   * Undefined for returns, which reach no tier.
   */
  tierIndex: number | undefined;
}

/** All that a line's price depends on, beside its product's record. */
function termsOf(line: CartItem, product: BasketProduct, basket: BasketLines, context: LineContext) {
  const { isReturn = false } = context;
  // The empty tier of a return leaves `index` and `discountPercent` undefined, so the priced line
  // ends up with a layeredDiscountPercent of null.
  const tier: AppliedLayeredTier = isReturn ? {} : GetLayeredPromotionPercentage(basket, product.discount?.promotion);
  const terms = {
    id: line.id,
    quantity: line.quantity ?? 0,
    isSuggestedSKUCarousel: line.isSuggestedSKUCarousel ?? false,
    tierIndex: tier.index,
    withEcoTax: CheckIfIncludeEcoTax(context.splitRule, context.splitOrderDetails, product.categoryType),
    isReturn,
    siteId: context.siteId,
    totalPriceDecimalPlaces: context.totalPriceDecimalPlaces,
    excludeConversionMultiplier: context.excludeConversionMultiplier,
  };
  return { terms, tier, discounts: isReturn ? [] : reachedDiscounts({ product, basket, tier }) };
}

type LineTerms = ReturnType<typeof termsOf>;

/**
 * Holds just the last price of each record, and weak keys let it go together with the record. The
 * key is the object's identity: a product changed in place under equal terms would keep its old
 * price, so a change needs a new object.
 */
const lastPrices = new WeakMap<BasketProduct, { terms: unknown[]; price: LinePrice }>();

/** A change of one line leaves the terms of most others alone: they keep their price, and its identity. */
export function priceOfLine(line: CartItem, basket: BasketLines, context: LineContext): LinePrice {
  // A line without an item gets a new object on each call and therefore never finds a remembered
  // price.
  const product: BasketProduct = line.item ?? {};
  const lineTerms = termsOf(line, product, basket, context);
  const terms: unknown[] = Object.values(lineTerms.terms);
  // Discounts are flattened into their values because comparing the objects themselves would
  // compare identities. A value of undefined still takes up its place, so positions stay
  // comparable.
  for (const discount of lineTerms.discounts) terms.push(...Object.values(discount));
  const last = lastPrices.get(product);
  // The length has to match as well. If a line reaches one discount more than last time, all old
  // terms may still match the start of the new ones, and the price without that discount would be
  // returned.
  if (last?.terms.length === terms.length && last.terms.every((value, place) => value === terms[place])) {
    return last.price;
  }
  const price = workOutPrice(product, lineTerms);
  lastPrices.set(product, { terms, price });
  return price;
}

function workOutPrice(product: BasketProduct, { terms, tier, discounts }: LineTerms): LinePrice {
  const { quantity, isReturn } = terms;
  const promotion = product.discount?.promotion;
  const forLine = (amount: Amount) => times(amount, quantity);

  // Free goods and points that the line earns by itself
  const freeProduct = isReturn ? null : GetFreeProductsByProduct(quantity, promotion);
  const freeReward = isReturn ? null : GetPointsByProduct(quantity, promotion);

  const net = netAmounts(product, discounts, terms);
  const netPriceExternal = forLine(product.netPriceValueExternal);
  // Amounts by kind for the whole quantity. Their sum below decides whether the external net price
  // gives way to the promotion's price, and how far the external tax falls.
  const percentages = takenOff(discounts, quantity);
  const discount = percentagesOf(percentages);

  const listPrice = forLine(product.listPriceValue);
  const listPriceExternal = forLine(product.listPriceValueExternal);
  const priced: CartProduct = {
    id: terms.id,
    product,
    quantity,
    freeProduct,
    derivedPrice: listPrice,
    derivedExternalPrice: listPriceExternal,
    derivedPriceWithSubTotal: listPrice,
    derivedPriceWithSubTotalExternal: listPriceExternal,
    derivedNetPrice: net.price,
    // A promotion has one price, as the cards show it, whichever warehouse delivers.
    derivedNetPriceExternal: discount > 0 && netPriceExternal > 0 ? net.price : netPriceExternal,
    derivedTax: net.tax,
    derivedTaxExternal: externalTaxOf(product, quantity, discount),
    derivedIEPSTax: net.iepsTax,
    derivedIEPSTaxExternal: forLine(product.derivedIEPSTaxExternal),
    contractualDiscount: forLine(product.contractualDiscount),
    contractualDiscountExternal: forLine(product.contractualDiscountExternal),
    promotionalDiscount: forLine(product.promotionalDiscount),
    promotionalDiscountExternal: forLine(product.promotionalDiscountExternal),
    derivedPromoDiscount: {
      buyXGetY: freeProduct ? valueOfFreeGoods(freeProduct, terms) : 0,
      fixed: promotion?.fixed?.value ?? 0,
      ...percentages,
      ...fixedPercentages(promotion, discounts),
    },
    intermediateExternalTax: forLine(product.intermediateExternalTax),
    // Products that arrive priced have their welcome discount beside their promotions.
    welcomeDiscount: forLine(product.welcomeDiscount || product.discount?.welcomeDiscount?.value),
    welcomeDiscountExternal: forLine(product.welcomeDiscountExternal),
    depositTotal: forLine(product.depositPrice),
    sugarLevy: forLine(product.sugarTaxOnListPrice),
    requestObject: product.requestObject,
    isSuggestedSKUCarousel: terms.isSuggestedSKUCarousel,
    freeReward,
    layeredDiscountPercent: tier.discountPercent ?? null,
    promotionsKeys: null,
    item: product,
  };
  // A discount that was reached but takes off 0 does not count as applied, so its id is not
  // reported.
  const promoIds = discounts.filter(reached => reached.discount > 0).map(({ promoId }) => promoId);
  return { priced, promoIds, tierIndex: tier.index };
}

/** What is to pay for a line, and the taxes on it. */
function netAmounts(product: BasketProduct, discounts: readonly ReachedDiscount[], terms: LineTerms['terms']) {
  const forLine = (amount: Amount) => times(amount, terms.quantity);
  // Each percentage is taken off what the ones before it left, and the online one comes before all others.
  const last = discounts.findLast(({ kind }) => kind !== 'onlineFixedDiscount') ?? discounts[0];
  // A reached discount brings its own price and taxes per unit, so the rounding further down
  // applies only to lines without one.
  if (last) return { price: forLine(last.price), tax: forLine(last.tax), iepsTax: forLine(last.iepsTax) };

  const { siteId, totalPriceDecimalPlaces } = terms;
  const iepsTax = forLine(product.derivedIEPSTax);
  const exactTax = forLine(product.derivedTax);
  // Fixed on the line's total and not per unit, or the difference of one unit would count
  // `quantity` times.
  const tax = useFeatureFlags(siteId).roundOffTwoDecimals ? convertToFixed(exactTax, 2) : exactTax;
  const price = forLine(product.netPriceValue);
  if (!roundTax(siteId)) return { price, tax, iepsTax };

  // The tax may already have been fixed to two decimals above; here it gets the same places as the
  // price. The IEPS tax stays exact.
  const places = totalPriceDecimalPlaces || 0;
  return { price: convertToFixed(price, places), tax: convertToFixed(tax, places), iepsTax };
}

function fixedPercentages(promotion: Partial<ProductPromotion> | undefined, discounts: readonly ReachedDiscount[]) {
  // Hands back the promotion's own record only if that kind is among the reached discounts; an
  // offer that is merely present on the product gives undefined.
  const reached = (kind: 'fixedDiscount' | 'onlineFixedDiscount') =>
    discounts.some(discount => discount.kind === kind) ? promotion?.[kind] : undefined;
  const ordinary = reached('fixedDiscount');
  const online = reached('onlineFixedDiscount');
  // A reached ordinary discount decides by its own flag, even if the online one is reached too.
  // Without it, having reached the online one is enough.
  const isOnline = ordinary ? (ordinary.fixedPricing?.isOnlineFixedPromo ?? false) : online !== undefined;
  return {
    isOnlineFixedDiscount: isOnline,
    isOnlineFixedTagDiscount: isOnline,
    fixedPercentDiscount: Number(ordinary?.fixedPercentDiscount ?? 0),
    onlineFixedPercentDiscount: Number(online?.fixedPercentDiscount ?? 0),
  };
}

/** Promotions are priced for the internal warehouse. At the external one the tax is lower by their share of the price. */
function externalTaxOf(product: BasketProduct, quantity: number, discount: number): number {
  const tax = times(product.derivedTaxExternal, quantity);
  // With no tax or no discount there is nothing to reduce.
  if (tax === 0 || discount === 0) return tax;
  const { netPriceValueExternal = 0, intermediateExternalTax = 0, welcomeDiscountExternal = 0 } = product;
  // Eco and sugar taxes are part of the taxed amount, and the welcome discount is not.
  const taxed = times(netPriceValueExternal + intermediateExternalTax - welcomeDiscountExternal, quantity);
  // With 2 units at 10, a tax of 2 each and a discount of 5, the tax of 4 becomes 4 × 15 / 20 = 3.
  // The check on `taxed` prevents a division by zero.
  return taxed > 0 ? times(tax, dividedBy(minus(taxed, discount), taxed)) : tax;
}
