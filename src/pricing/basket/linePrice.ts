import type { SiteId } from '@/config/markets';
import { dividedBy, minus, times } from '@/pricing/amounts';
import type { Id } from '@/pricing/products/types';
import type { BasketLines } from '@/pricing/promotions/basketLines';
import { checkIfFixedDiscountEligible, getDerivedFixedPriceData } from '@/pricing/promotions/fixedDiscounts';
import { GetFreeProductsByProduct } from '@/pricing/promotions/freeGoods';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';
import { GetPointsByProduct } from '@/pricing/promotions/promotionPoints';
import { percentagesOf } from '@/pricing/promotions/readings';
import type { AppliedLayeredTier, PercentageDiscounts } from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';

import { valueOfFreeGoods } from './freeGoodsValue';
import type { BasketProduct, CartItem, CartProduct, SplitOrderDetails, StoreSplitRule } from './types';
import { CheckIfIncludeEcoTax } from './warehouses';

/** What a line is priced with. */
export interface LineContext {
  siteId: SiteId;
  splitRule?: StoreSplitRule;
  splitOrderDetails?: SplitOrderDetails | null;
  /** The catalogue's base prices are for sale units. */
  excludeConversionMultiplier?: boolean;
  /** The store gives these goods back: they earn nothing. */
  isReturn?: boolean;
  totalPriceDecimalPlaces?: Amount;
}

interface LinePrice {
  priced: CartProduct;
  /** The percentages that have applied to the line. */
  promoIds: (Id | null | undefined)[];
  tierIndex: number | undefined;
}

/** All that a line's price depends on, beside its product's record. */
function termsOf(line: CartItem, product: BasketProduct, basket: BasketLines, context: LineContext) {
  const { isReturn = false } = context;
  const promotion = product.discount?.promotion;
  const tier: AppliedLayeredTier = isReturn ? {} : GetLayeredPromotionPercentage(basket, promotion);
  const terms = {
    id: line.id,
    quantity: line.quantity ?? 0,
    isSuggestedSKUCarousel: line.isSuggestedSKUCarousel ?? false,
    tierIndex: tier.index,
    hasOrdinary: checkIfFixedDiscountEligible(product.id, basket, promotion?.fixedDiscount, isReturn),
    hasOnline: checkIfFixedDiscountEligible(product.id, basket, promotion?.onlineFixedDiscount, isReturn),
    withEcoTax: CheckIfIncludeEcoTax(context.splitRule, context.splitOrderDetails, product.categoryType),
    isReturn,
    siteId: context.siteId,
    totalPriceDecimalPlaces: context.totalPriceDecimalPlaces,
    excludeConversionMultiplier: context.excludeConversionMultiplier,
  };
  return { terms, tier };
}

type Terms = ReturnType<typeof termsOf>['terms'];

const lastPrices = new WeakMap<BasketProduct, { terms: unknown[]; price: LinePrice }>();

/** A change of one line leaves the terms of most others alone: they keep their price, and its identity. */
export function priceOfLine(line: CartItem, basket: BasketLines, context: LineContext): LinePrice {
  const product: BasketProduct = line.item ?? {};
  const { terms, tier } = termsOf(line, product, basket, context);
  const values = Object.values(terms);
  const last = lastPrices.get(product);
  if (last?.terms.every((value, place) => value === values[place])) return last.price;

  const price = workOutPrice(product, terms, tier, basket);
  lastPrices.set(product, { terms: values, price });
  return price;
}

function workOutPrice(product: BasketProduct, terms: Terms, tier: AppliedLayeredTier, basket: BasketLines): LinePrice {
  const { quantity, isReturn } = terms;
  const promotion = product.discount?.promotion;
  const forLine = (amount: Amount) => times(amount, quantity);
  const promoIds: LinePrice['promoIds'] = [];

  // Free goods and points that the line earns by itself
  const freeProduct = isReturn ? null : GetFreeProductsByProduct(quantity, promotion);
  const freeReward = isReturn ? null : GetPointsByProduct(quantity, promotion);

  // Percentages: a reached tier replaces the line's price, which already has the fixed ones taken off
  const fixed = getDerivedFixedPriceData(basket, product, quantity, terms);
  if (fixed.discount > 0) promoIds.push(promotion?.fixedDiscount?.promoId);
  if (fixed.onlineFixedDiscount > 0) promoIds.push(promotion?.onlineFixedDiscount?.promoId);
  const layeredDiscount = tier.price ? forLine(tier.discount) : 0;
  const layeredKind = layeredDiscount > 0 ? layeredKindOf(product) : undefined;
  if (layeredKind) promoIds.push(promotion?.[layeredKind]?.promoId);

  const percentages: PercentageDiscounts = {
    layered: layeredKind === 'layered' ? layeredDiscount : 0,
    layeredCombination: layeredKind === 'layeredCombination' ? layeredDiscount : 0,
    fixedDiscount: fixed.discount,
    onlineFixedDiscount: fixed.onlineFixedDiscount,
  };
  const discount = percentagesOf(percentages);
  const netPrice = tier.price ? forLine(tier.price) : fixed.price;
  const netPriceExternal = forLine(product.netPriceValueExternal);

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
    derivedNetPrice: netPrice,
    // A promotion has one price, as the cards show it, whichever warehouse delivers.
    derivedNetPriceExternal: discount > 0 && netPriceExternal > 0 ? netPrice : netPriceExternal,
    derivedTax: tier.price ? forLine(tier.tax) : fixed.tax,
    derivedTaxExternal: externalTaxOf(product, quantity, discount),
    derivedIEPSTax: tier.price ? forLine(tier.iepsTax ?? product.derivedIEPSTax) : fixed.iepsTax,
    derivedIEPSTaxExternal: forLine(product.derivedIEPSTaxExternal),
    contractualDiscount: forLine(product.contractualDiscount),
    contractualDiscountExternal: forLine(product.contractualDiscountExternal),
    promotionalDiscount: forLine(product.promotionalDiscount),
    promotionalDiscountExternal: forLine(product.promotionalDiscountExternal),
    derivedPromoDiscount: {
      buyXGetY: freeProduct ? valueOfFreeGoods(freeProduct, terms) : 0,
      fixed: promotion?.fixed?.value ?? 0,
      ...percentages,
      isOnlineFixedDiscount: fixed.isOnlineFixedPromo,
      isOnlineFixedTagDiscount: fixed.isOnlineFixedPromo,
      fixedPercentDiscount: fixed.percentDiscount,
      onlineFixedPercentDiscount: fixed.onlineFixedPercentDiscount,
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
  return { priced, promoIds, tierIndex: tier.index };
}

/** Promotions are priced for the internal warehouse. At the external one the tax is lower by their share of the price. */
function externalTaxOf(product: BasketProduct, quantity: number, discount: number): number {
  const tax = times(product.derivedTaxExternal, quantity);
  if (tax === 0 || discount === 0) return tax;
  const { netPriceValueExternal = 0, intermediateExternalTax = 0, welcomeDiscountExternal = 0 } = product;
  const taxed = times(netPriceValueExternal + intermediateExternalTax - welcomeDiscountExternal, quantity);
  return taxed > 0 ? times(tax, dividedBy(minus(taxed, discount), taxed)) : tax;
}

function layeredKindOf({ discount }: BasketProduct): 'layered' | 'layeredCombination' | undefined {
  if (discount?.promotion?.layered?.promoId != null) return 'layered';
  return discount?.promotion?.layeredCombination?.promoId != null ? 'layeredCombination' : undefined;
}
