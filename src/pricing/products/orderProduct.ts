/*
 * Turns a catalogue product into the priced product that an order holds. The sums come from
 * priceOfProduct; the code here passes its results to the promotions, adds deposits and
 * descriptive fields, and writes the prices as text. Where returns are allowed, the same path runs
 * a second time with the return flag set, and its result hangs on the first as returnProduct. The
 * numbers are worked out before the promotions and the texts, because both start from them.
 */
import { getContractualDiscount } from '@/config/byMarket/marketRules';
import { times } from '@/pricing/amounts';
import { GetPromotionOnProduct } from '@/pricing/promotions/productPromotions';
import type { ProductPromotion, ProductPromotionEntry } from '@/pricing/promotions/types';
import type { Amount } from '@/utils/decimals';

import { depositOf } from './depositPrices';
import { GetProductPriceAdjustments } from './priceAdjustments';
import { type ProductPrices, priceOfProduct } from './productPrices';
import { type ProductPricing, sentPriceOf } from './productPricing';
import { GetConversionToBasePrice, GetSaleUoms } from './saleUnits';
import { getTaxType } from './taxes';
import type { MoneyText, OrderProduct, PriceTexts, PriceValues, Product, ProductDiscount } from './types';

/** A product of the catalogue, priced for the store. */
export function GetOrderProduct(product: Product, pricing: ProductPricing): OrderProduct {
  const orderProduct = orderProductOf(product, pricing, false);
  if (pricing.returnAllowed) {
    // The copy of the pricing has no deposit products, so a return is charged no deposit, while
    // the caller's pricing keeps its list.
    orderProduct.returnProduct = orderProductOf(product, { ...pricing, depositProducts: [] }, true);
  }
  return orderProduct;
}

/**
 * Gives the price of a sale unit before levies and taxes: 10 a base unit and 6 units make 60.
 */
export const GetListPrice = (basePrice: Amount, multiplier: Amount) => times(basePrice, multiplier);

/**
 * The isReturn flag reaches the multiplier, the sale unit, the promotions and the prices alike.
 * All of them must get the same value, or the amounts would refer to different units.
 */
function orderProductOf(product: Product, pricing: ProductPricing, isReturn: boolean): OrderProduct {
  const { siteId, currentLanguageCode, currencyFormat: format } = pricing;
  const { price, details } = product;
  const prices = priceOfProduct(product, pricing, isReturn);
  const { values, adjustments } = prices;
  const conversionMultiplierToBase = GetConversionToBasePrice(price, isReturn);
  const saleUnit = GetSaleUoms(product, isReturn);
  const { depositPrice, depositInfo } = depositOf(product, pricing);
  // Promotions start from the price of one base unit after the store's agreements and any sugar
  // levy, but before tax. The welcome discount passed beside it is for a whole sale unit, so the
  // two can't be subtracted without the multiplier.
  const promotion = GetPromotionOnProduct({
    product,
    promos: pricing.promotionalProducts,
    price: prices.discountedPrice,
    siteId,
    conversionMultiplierToBase,
    welcomeDiscount: values.welcomeDiscount,
    isReturnable: isReturn,
  });

  // This object is also the one returned: the numbers and texts are assigned onto it at the end
  // and would replace a field of the same name. Missing input gets a default in places: a name
  // absent in the current language becomes empty text, and a minimum quantity of 0 becomes 1. A
  // multiple that is missing, unreadable or not above 1 becomes 1, as it does for returns. VAT is
  // 0 without taxes, but undefined when the list lacks the market's tax type.
  const facts = {
    id: product.id,
    externalId: product.externalId,
    displayNameObj: product.displayName,
    displayName: product.displayName?.[currentLanguageCode]?.trim() ?? '',
    displaySize: product.displaySize?.[currentLanguageCode],
    shortDescription: product.shortDescription?.[currentLanguageCode],
    longDescription: product.longDescription?.[currentLanguageCode],
    listPriceWithTax: format(values.listPriceWithTaxValue),
    listPriceExternalWithTax: format(values.listPriceWithTaxValue),
    requestObject: requestObjectOf(product, pricing),
    sugarTax: prices.sugarTax,
    discount: discountOf(prices, promotion, pricing),
    conversionMultiplierToBase,
    saleUomsName: saleUnit?.saleUomsName,
    saleUomsCode: saleUnit?.saleUomsCode,
    rewardPoints: product.rewardPoints,
    unitMultiplier: !isReturn && Number(product.allowedInMultiplesOf) > 1 ? Number(product.allowedInMultiplesOf) : 1,
    minimumOrderQuantity: product.minimumOrderQuantity || 1,
    imageUrl: details?.imageUrl,
    VAT: price?.tax?.length ? price.tax.find(({ type }) => type === getTaxType(siteId))?.value : 0,
    testID: product.id,
    category: product.category,
    categoryId: product.categoryId,
    subCategory: product.subCategory,
    subCategoryImageUrl: product.subCategoryImageUrl,
    subCategoryId: product.subCategoryId,
    outStock: product.outStock ?? false,
    suggestedRetailSellingPrice: price?.suggestedRetailSellingPrice ? format(price.suggestedRetailSellingPrice) : null,
    brandId: product.brandId,
    brand: product.brand,
    brandImageUrl: product.brandImageUrl,
    subBrandId: product.subBrandId,
    subBrand: product.subBrand,
    subBrandImageUrl: product.subBrandImageUrl,
    categoryType: product.categoryType,
    warehouse: String(product.warehouse ?? ''),
    displayOrder: product.displayOrder,
    depositPrice,
    depositInfo,
    campaignMultiplier: price?.campaignMultiplier,
    details,
    routeTypeId: product.routeTypeId,
    alternateSubCategories: product.alternateSubCategories ?? [],
    productSize: product.productSize,
    productLine: product.productLine,
    productContainer: product.productContainer,
    productGroup: product.productGroup,
    idAgreement: adjustments.adjusmentsIds,
  };
  // A spread would copy the prices several times as slowly.
  return Object.assign(facts, values, priceTexts(values, format));
}

/** Writing an amount takes longer than working it out, and many prices of a product and a catalogue are the same. */
export function formattingOnce(format: MoneyText): MoneyText {
  // The texts live as long as the returned function, and nothing removes them. The format must
  // therefore depend on the amount alone; another currency or language needs a new wrapper.
  const texts = new Map<Amount, string>();
  return amount => {
    let text = texts.get(amount);
    // Comparing with undefined, not testing for a falsy value, lets an empty text count as already
    // written.
    if (text === undefined) {
      text = format(amount);
      texts.set(amount, text);
    }
    return text;
  };
}

/** The texts of the prices that a priced product holds, whoever priced it. */
export function priceTexts(prices: Partial<PriceValues>, format: MoneyText): Omit<PriceTexts, 'listPriceWithTax'> {
  // The prices may be partial, so the format must cope with an undefined amount. The list price
  // with tax is left to the caller.
  return {
    discountedBasePrice: format(prices.discountedBasePriceValue),
    discountedBasePriceExternal: format(prices.discountedBasePriceValueExternal),
    listPrice: format(prices.listPriceValue),
    listPriceExternal: format(prices.listPriceValueExternal),
    basePrice: format(prices.basePriceValue),
    basePriceExternal: format(prices.basePriceValueExternal),
    netPrice: format(prices.netPriceValue),
    netPriceExternal: format(prices.netPriceValueExternal),
  };
}

/** What the order repeats of the price that the catalogue sent. */
function requestObjectOf({ price }: Product, pricing: ProductPricing): OrderProduct['requestObject'] {
  const { siteId, enablePriorityCalculation } = pricing;
  // This is the price as it was sent, not the price of a base unit: a case sent at 60 stays 60
  // here, though its base unit costs 10.
  const basePrice = sentPriceOf(price);
  if (!enablePriorityCalculation) return { basePrice, discounts: [] };
  // The steps are worked out again on the sent price, since those behind the product's prices are
  // per base unit. For 100 and a rate of -10 the step has a discountAmount of 10 and a netSum of
  // 90.
  const adjustments = GetProductPriceAdjustments(basePrice, price?.adjustments, { siteId, enablePriorityCalculation });
  // Without adjustments the result has no steps even when priorities are on, so the order gets an
  // empty list.
  return { basePrice, discounts: adjustments.discounts ?? [] };
}

/**
 * An entry without a promotion gives undefined fields and doesn't fail; the same holds for
 * layered.
 */
const fixed = ({ fixedPricing, promo }: ProductPromotionEntry) => ({
  fixedDiscountPricing: fixedPricing,
  promoFields: promo?.fields,
});

const layered = ({ layeredPricing, promo }: ProductPromotionEntry) => ({
  layeredPricing,
  promoLayers: promo?.fields,
});

function discountOf(
  { adjustments, internalContractual }: ProductPrices,
  promotion: ProductPromotion,
  { siteId }: ProductPricing,
): ProductDiscount {
  // These discounts are per base unit, unlike the totals of the same name beside the prices: 10%
  // off 10 is 1 here and 6 there for a case of six. With a split rule the internal contractual
  // discount is lower by the sugar tax, say 10% against 20% outside. The promotional one is the
  // same for both warehouses, and undefined where adjustments have priorities.
  return {
    contractualDiscount: getContractualDiscount(siteId, internalContractual),
    contractualDiscountExternal: getContractualDiscount(siteId, adjustments.contractual),
    promotionalDiscount: adjustments.promotional,
    promotionalDiscountExternal: adjustments.promotional,
    promotion,
    fixedDiscount: fixed(promotion.fixedDiscount),
    layeredPromotion: layered(promotion.layered),
    layeredCombination: layered(promotion.layeredCombination),
    onlineFixedDiscount: fixed(promotion.onlineFixedDiscount),
  };
}
