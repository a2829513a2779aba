/*
 * Turns one priced basket into the flat list of lines that an order request carries. Sold products
 * and returned ones take the same path: their amounts are worked out for one warehouse, and a
 * return has them negated at the end. Gifts are merged by product and carry a quantity but no
 * amounts, while racks handed back become negative credits. Containers get lines of their own with
 * a `type`, and the request's totals leave those out. Nothing is kept between calls; what varies
 * by market or warehouse comes in with the terms.
 */
import { omitsContractualPercentage } from '@/config/byMarket/marketRules';
import { OrderLineTypeCode } from '@/config/constants/orders';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { exactSumOf, times } from '@/pricing/amounts';
import type { CartItem, CartPricing, CartProduct } from '@/pricing/basket/types';
import { roundOfNumberPrecisely } from '@/pricing/money';
import { GetConversionToBasePrice, GetSaleUoms } from '@/pricing/products/saleUnits';
import type { Id } from '@/pricing/products/types';
import { percentagesOf } from '@/pricing/promotions/readings';
import type { FreeProduct, PercentageDiscounts } from '@/pricing/promotions/types';
import { type Amount, convertToFixed } from '@/utils/decimals';
import { breakable } from '@/utils/texts';
import { mapValues, type ValueOf } from '@/utils/values';

import type { PlaceOrderLine, Warehouse } from './types';

/** How the lines of one order are written. */
export interface LineTerms {
  /**
   * Picks which of the paired price fields are read: 'Internal' reads the internal ones, any other
   * value the external ones.
   */
  splitType: Warehouse;
  /**
   * Decides where the agreed discounts are counted, in `subTotal` when true and in
   * `discountedPrice` when false. The final price is the same either way.
   */
  IncludeContractualDiscountInSubTotal: boolean;
  siteId: SiteId;
  /** The order goes to the aggregation back end. */
  isBFFEnabled: boolean;
}

/**
 * Only a positive total goes through `convertToFixed`; zero or a negative one is returned as it is
 * summed.
 */
function calculateTotalDiscount(...percentages: Amount[]): number {
  const total = exactSumOf(percentages, percent => percent);
  return total > 0 ? convertToFixed(total) : total;
}

/**
 * Gives both fields or neither, so that spreading the result adds no empty keys to a line. The
 * code is tested first, and without one the flags are not read.
 */
function promotionOf(code: Id | null | undefined, type: ValueOf<typeof OrderLineTypeCode>, siteId: SiteId) {
  const isSent = code && useFeatureFlags(siteId).addPromotionCodeForCartProduct;
  return isSent ? { promotionCode: code, orderLineTypeCode: type } : {};
}

/**
 * With a price of 100, agreed discounts of 10 and 5, a levy of 2, tax of 8 and nothing else,
 * including the discounts gives a subtotal of 83, a discounted price of 0 and 83 + 8 + 2 = 93. Not
 * including them gives 98, 15 and 98 + 8 - 15 + 2 = 93.
 */
function amountsOf(line: CartProduct, { splitType, IncludeContractualDiscountInSubTotal, siteId }: LineTerms) {
  // An amount that is missing for the chosen warehouse counts as 0, so the sums below cannot
  // become NaN through an absent field.
  const side = (internal?: number, external?: number) => (splitType === 'Internal' ? internal : external) ?? 0;
  const agreed =
    side(line.contractualDiscount, line.contractualDiscountExternal) +
    side(line.promotionalDiscount, line.promotionalDiscountExternal);
  const { product, quantity, sugarLevy } = line;

  // The levy is taken out here and added again in `finalPrice`; a change to one place has to be
  // made in the other too.
  const subTotal =
    side(line.derivedPrice, line.derivedExternalPrice) -
    (IncludeContractualDiscountInSubTotal ? agreed : 0) -
    sugarLevy;
  // Outside Mexico this is 0 even when the line holds a value for it. In Mexico it becomes part of
  // `tax` and so reaches the final price.
  const specialTax = useFeatureFlags(siteId).isMexico ? side(line.derivedIEPSTax, line.derivedIEPSTaxExternal) : 0;
  const tax = side(line.derivedTax, line.derivedTaxExternal) + specialTax;
  const discountedPrice =
    (IncludeContractualDiscountInSubTotal ? 0 : agreed) +
    side(line.welcomeDiscount, line.welcomeDiscountExternal) +
    percentagesOf(line.derivedPromoDiscount);
  // A missing or negative deposit price counts as 0, so a deposit can never lower the price of a
  // line.
  const depositPrice = times(Math.max(product.depositPrice ?? 0, 0), quantity);
  // The intermediate tax applies to the external warehouse only. It enters the final price but not
  // the returned `tax`, so the parts of an external line need not add up to its final price.
  // Rounding is done once, on the whole sum.
  const finalPrice = roundOfNumberPrecisely(
    subTotal + side(0, line.intermediateExternalTax) + tax - discountedPrice + depositPrice + sugarLevy,
  );
  return { finalPrice, subTotal, tax, discountedPrice, depositPrice };
}

function percentageOf({ layeredDiscountPercent, derivedPromoDiscount, product }: CartProduct, siteId: SiteId): number {
  // The record is typed by the keys of `PercentageDiscounts`, so a new kind of percentage does not
  // compile until it is given a value here, and the sum below then includes it.
  const promotions: Record<keyof PercentageDiscounts, Amount> = {
    layered: layeredDiscountPercent,
    layeredCombination: 0, // a line has one of the two, and the same field for both
    fixedDiscount: derivedPromoDiscount.fixedPercentDiscount,
    onlineFixedDiscount: derivedPromoDiscount.onlineFixedPercentDiscount,
  };
  const agreed = omitsContractualPercentage(siteId) ? 0 : product.discount?.contractualDiscount?.percent;
  return calculateTotalDiscount(...Object.values(promotions), agreed);
}

/**
 * A return negates the five results of `amountsOf` and leaves the quantity and base price
 * positive. Subtracting from 0 keeps a zero amount at 0, where a minus sign would give -0.
 * `promotionsKeys` is spread late and replaces earlier fields of the same name.
 */
function productLine(line: CartProduct, terms: LineTerms, isReturnItem: boolean): PlaceOrderLine {
  const { product } = line;
  const amounts = amountsOf(line, terms);
  const promotion = Object.values(product.discount?.promotion ?? {}).find(entry => entry?.promoId);
  return {
    id: line.id,
    externalId: product.externalId ?? '',
    categoryId: product.categoryId,
    isPromotional: false,
    ...promotionOf(promotion?.promoId, OrderLineTypeCode.SELLABLE, terms.siteId),
    baseUOM: product.baseUOM,
    saleUoms: { saleUomsName: product.saleUomsName, saleUomsCode: product.saleUomsCode },
    conversionMulitplierToBase: product.conversionMultiplierToBase,
    quantity: line.quantity,
    basePrice: product.basePriceValue,
    ...(isReturnItem ? mapValues(amounts, amount => 0 - amount) : amounts),
    ...(terms.isBFFEnabled && { discountedPercentage: percentageOf(line, terms.siteId) }),
    isReturnItem,
    discounts: product.requestObject?.discounts ?? [],
    sugarLevy: line.sugarLevy,
    idAgreement: product.idAgreement,
    ...line.promotionsKeys,
    depositTypeAFH: false,
  };
}

const containerLines = (line: CartProduct): PlaceOrderLine[] =>
  (line.product.depositInfo ?? []).map(container => {
    // The containers of one piece times the pieces ordered: 2 for each piece and 3 pieces make 6.
    // The amounts below are then multiplied by that 6, not by the 3.
    const quantity = times(container.quantity, line.quantity);
    return {
      ...container,
      quantity,
      subTotal: times(container.subTotal, quantity),
      finalPrice: times(container.finalPrice, quantity),
      tax: times(container.tax, quantity),
      type: 'deposit',
    };
  });

/** What is sold or taken back, and then the containers that it comes in. */
function GetCartByProducts(pricing: CartPricing | undefined, terms: LineTerms, isReturn = false) {
  const lines = pricing?.cartproducts ?? [];
  return [...lines.map(line => productLine(line, terms, isReturn)), ...lines.flatMap(containerLines)];
}

/** One line for each product, under the promotion that gave it first. */
function giftLines(gifts: readonly FreeProduct[], siteId: SiteId): PlaceOrderLine[] {
  // A map keeps the order in which products first appear. One piece under promotion A and then two
  // under B become a single line of 3 with A's code.
  const lines = new Map<Id, PlaceOrderLine>();
  for (const { product, freeProductQty, promoId } of gifts) {
    const line = lines.get(product.id) ?? {
      id: product.id,
      externalId: product.externalId ?? '',
      categoryId: product.categoryId,
      isPromotional: true,
      ...promotionOf(promoId, OrderLineTypeCode.FREE_GOODS, siteId),
      baseUOM: product.price?.baseUOM,
      saleUoms: GetSaleUoms(product) ?? null,
      conversionMulitplierToBase: GetConversionToBasePrice(product.price),
      quantity: 0,
    };
    // Setting a key that is already there keeps its place, so adding to a quantity does not move
    // the line.
    lines.set(product.id, { ...line, quantity: line.quantity + freeProductQty });
  }
  return [...lines.values()];
}

/**
 * A basket line without a gift yields an empty array, which `flatMap` drops.
 */
const GetFreeItemsByProduct = ({ cartproducts }: CartPricing, siteId: SiteId) =>
  giftLines(
    cartproducts.flatMap(({ freeProduct }) => (freeProduct?.product ? freeProduct : [])),
    siteId,
  );

/**
 * These are merged apart from the gifts of single products, so a product given in both ways gets
 * two lines.
 */
const GetFreeItemsByCart = ({ freeProducts, selectedFreeProductsFromYList = [] }: CartPricing, siteId: SiteId) =>
  giftLines([...freeProducts, ...selectedFreeProductsFromYList], siteId);

/** The racks and crates that the store hands back. */
const GetCartByDeposits = (deposits: readonly CartItem[] = []): PlaceOrderLine[] =>
  deposits.map(({ item, quantity }) => {
    // A deposit price of 0 falls back to the base price, as a missing one does. Three racks at 10
    // give -30, and since the line has no `type`, that credit lowers the order's totals.
    const credit = 0 - times(item?.depositPrice || item?.basePriceValue, quantity);
    return {
      id: item?.id,
      externalId: item?.externalId ?? '',
      categoryId: item?.categoryId,
      isPromotional: false,
      conversionMulitplierToBase: item?.conversionMultiplierToBase,
      quantity,
      basePrice: item?.basePrice && breakable(item.basePrice),
      finalPrice: credit,
      subTotal: credit,
      depositTypeAFH: false,
    };
  });

/**
 * Sold products come first and returns last. Racks and returns may be left out, and then add no
 * lines.
 */
export const PrepareCartItems = (
  products: CartPricing,
  terms: LineTerms,
  deposits?: readonly CartItem[],
  returnableProducts?: CartPricing,
): PlaceOrderLine[] => [
  ...GetCartByProducts(products, terms),
  ...GetFreeItemsByProduct(products, terms.siteId),
  ...GetFreeItemsByCart(products, terms.siteId),
  ...GetCartByDeposits(deposits),
  ...GetCartByProducts(returnableProducts, terms, true),
];
