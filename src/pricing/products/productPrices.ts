import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { minus, percentOf, plus, times } from '@/pricing/amounts';

import { GetProductPriceAdjustments, type PriceAdjustments } from './priceAdjustments';
import { basePriceOf, type ProductPricing } from './productPricing';
import { GetConversionToBasePrice } from './saleUnits';
import { GetProductTaxByType, GetProductTaxes, getIEPSTaxValue, getTaxType, TaxType } from './taxes';
import type { PriceValues, Product, ProductPrice, ValueAndPercent } from './types';

/** What one base unit costs before taxes at one of the store's warehouses. */
interface UnitPrice {
  siteId: SiteId;
  taxes: ProductPrice['tax'];
  /** Base units in a sale unit. */
  multiplier: number;
  basePrice: number;
  /** Of a sale unit. */
  listPrice: number;
  contractual: ValueAndPercent;
  promotional: number;
  welcome: number;
  sugarTax: ValueAndPercent;
}

export interface ProductPrices {
  values: PriceValues;
  /** One base unit after the store's agreements: what promotions start from. */
  discountedPrice: number;
  adjustments: PriceAdjustments;
  internalContractual: ValueAndPercent;
  sugarTax: ValueAndPercent;
}

type ExternalPrices = Pick<
  PriceValues,
  | 'totalDiscountExternal'
  | 'contractualDiscountExternal'
  | 'promotionalDiscountExternal'
  | 'netPriceValueExternal'
  | 'intermediateExternalTax'
  | 'derivedIEPSTaxExternal'
  | 'derivedTaxExternal'
  | 'totalPriceExternal'
>;

const noExternalPrices: ExternalPrices = {
  totalDiscountExternal: 0,
  contractualDiscountExternal: 0,
  promotionalDiscountExternal: 0,
  netPriceValueExternal: 0,
  intermediateExternalTax: 0,
  derivedIEPSTaxExternal: 0,
  derivedTaxExternal: 0,
  totalPriceExternal: 0,
};

/**
 * The prices of a product, in the order in which a bill is made: base price, the store's agreements, sugar levy, taxes.
 * Taxes are charged on the price after the welcome discount; the prices themselves keep it in, because the basket
 * shows it as a discount of its own.
 */
export function priceOfProduct(product: Product, pricing: ProductPricing, isReturn: boolean): ProductPrices {
  const { siteId, hasSplitRule, welcomeDiscountPercent = 0 } = pricing;
  const { isSugarTaxApplicable, roundOffTwoDecimals } = useFeatureFlags(siteId);
  const { price } = product;
  const taxes = price?.tax;
  const multiplier = GetConversionToBasePrice(price, isReturn);
  const perSaleUnit = (amount: number) => times(amount, multiplier);

  const basePrice = basePriceOf(price, multiplier, pricing);
  const adjustments = GetProductPriceAdjustments(basePrice, price?.adjustments, {
    siteId,
    enablePriorityCalculation: pricing.enablePriorityCalculation,
    roundOffTwoDecimals,
  });
  const external: UnitPrice = {
    siteId,
    taxes,
    multiplier,
    basePrice,
    listPrice: perSaleUnit(basePrice),
    contractual: adjustments.contractual,
    promotional: adjustments.promotional?.value ?? 0,
    welcome: welcomeOn(basePrice, welcomeDiscountPercent),
    sugarTax: { value: 0, percent: 0 },
  };
  const internal = hasSplitRule ? withEcoTax(external, welcomeDiscountPercent) : external;

  // The store's agreements
  const discount = discountOf(internal);
  const agreedPrice = minus(internal.basePrice, discount);

  // Poland's sugar levy is part of the price.
  const levy = isSugarTaxApplicable ? GetProductTaxByType(agreedPrice, taxes, TaxType.SUGAR) : undefined;
  const sugarTaxOnListPrice = perSaleUnit(levy?.value ?? 0);
  const discountedPrice = plus(agreedPrice, levy?.value ?? 0);
  const discountedListPrice = plus(perSaleUnit(agreedPrice), sugarTaxOnListPrice);
  const listPrice = plus(internal.listPrice, sugarTaxOnListPrice);

  // Taxes
  const taxed = minus(discountedPrice, internal.welcome);
  const ieps = getIEPSTaxValue(taxes, taxed, siteId);
  const tax = GetProductTaxes(taxed + ieps, taxes, siteId).value;
  const totalPrice = plus(discountedListPrice, perSaleUnit(ieps + tax));
  const hidesTax = showPricesWithOutTax(siteId);

  const values: PriceValues = {
    basePriceValue: internal.basePrice,
    basePriceValueExternal: external.basePrice,
    listPriceValue: listPrice,
    listPriceValueExternal: external.listPrice,
    listPriceWithTaxValue: plus(listPrice, perSaleUnit(mainTaxesOn(internal.basePrice, taxes, siteId))),
    netPriceValue: hidesTax ? discountedListPrice : totalPrice,
    discountedBasePriceValue: hidesTax
      ? discountedPrice
      : discountedPrice + mainTaxesOn(discountedPrice, taxes, siteId),
    discountedBasePriceValueExternal: minus(external.basePrice, discountOf(external)),
    totalPrice,

    totalDiscount: perSaleUnit(discount),
    contractualDiscount: perSaleUnit(internal.contractual.value),
    promotionalDiscount: perSaleUnit(internal.promotional),
    welcomeDiscount: perSaleUnit(internal.welcome),
    welcomeDiscountExternal: perSaleUnit(external.welcome),
    derivedTax: perSaleUnit(tax),
    derivedIEPSTax: perSaleUnit(ieps),
    sugarTaxOnListPrice,
    ...(hasSplitRule ? externalPrices(external, internal) : noExternalPrices),
  };
  return {
    values,
    discountedPrice,
    adjustments,
    internalContractual: internal.contractual,
    sugarTax: levy ?? internal.sugarTax,
  };
}

const discountOf = ({ contractual, promotional }: UnitPrice) => contractual.value + promotional;

/** The welcome discount is a share of the price before other discounts. */
const welcomeOn = (basePrice: number, percent: number) => (percent > 0 ? percentOf(percent, basePrice) : 0);

/** IEPS, and the market's main tax on top of it. */
function mainTaxesOn(price: number, taxes: ProductPrice['tax'], siteId: SiteId): number {
  const ieps = getIEPSTaxValue(taxes, price, siteId);
  return ieps + GetProductTaxByType(price + ieps, taxes, getTaxType(siteId)).value;
}

/**
 * The internal warehouse of a store with a split rule bills the eco tax in its base price, and gives a contractual
 * discount that is lower by the sugar tax.
 */
function withEcoTax(external: UnitPrice, welcomePercent: number): UnitPrice {
  const { taxes, multiplier } = external;
  const ecoTax = GetProductTaxByType(external.basePrice, taxes, TaxType.ECO).value;
  const basePrice = plus(external.basePrice, ecoTax);
  const sugarTax = GetProductTaxByType(basePrice, taxes, TaxType.SUGAR);
  const percent = Math.max(0, minus(external.contractual.percent, sugarTax.percent));
  return {
    ...external,
    basePrice,
    listPrice: external.listPrice + times(ecoTax, multiplier),
    contractual: { value: percentOf(percent, basePrice), percent },
    welcome: welcomeOn(basePrice, welcomePercent),
    sugarTax,
  };
}

/** The external warehouse charges the eco and sugar taxes apart, after the discounts. */
function externalPrices(external: UnitPrice, internal: UnitPrice): ExternalPrices {
  const { siteId, taxes, multiplier } = external;
  const perSaleUnit = (amount: number) => times(amount, multiplier);
  const ecoTax = GetProductTaxByType(external.basePrice, taxes, TaxType.ECO).value;

  const totalDiscountExternal = perSaleUnit(discountOf(external));
  const netPriceValueExternal = minus(external.listPrice, totalDiscountExternal);
  const intermediateExternalTax = perSaleUnit(plus(ecoTax, internal.sugarTax.value));
  const beforeTaxes = plus(netPriceValueExternal, intermediateExternalTax);

  const taxed = minus(beforeTaxes, perSaleUnit(external.welcome));
  const derivedIEPSTaxExternal = getIEPSTaxValue(taxes, taxed, siteId, multiplier);
  const derivedTaxExternal = GetProductTaxes(taxed + derivedIEPSTaxExternal, taxes, siteId, multiplier).value;
  return {
    totalDiscountExternal,
    contractualDiscountExternal: perSaleUnit(external.contractual.value),
    promotionalDiscountExternal: perSaleUnit(external.promotional),
    netPriceValueExternal,
    intermediateExternalTax,
    derivedIEPSTaxExternal,
    derivedTaxExternal,
    totalPriceExternal: plus(beforeTaxes, derivedIEPSTaxExternal + derivedTaxExternal),
  };
}
