import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import type { SiteId } from '@/config/markets';
import { dividedBy, minus, percentOf, plus } from '@/pricing/amounts';
import { GetProductTaxes, getIEPSTaxValue } from '@/pricing/products/taxes';
import type { ProductPrice } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

import { actionOf, layeredField } from './promotionFields';
import type { LayeredField, LayeredPriceData, PromotionalProduct } from './types';

/** One sale unit of a product, as promotions take percentages off it. */
export interface SaleUnit {
  /** After the store's agreements, before taxes. */
  price: number;
  tax: ProductPrice['tax'];
  siteId: SiteId;
  welcomeDiscount: number;
  conversionMultiplierToBase: number;
}

export function getLayeredPriceData(unit: SaleUnit, discountPercent: Amount): LayeredPriceData {
  const baseUnits = unit.conversionMultiplierToBase;
  const discount = percentOf(Number(discountPercent) || 0, unit.price);
  const discounted = minus(unit.price, discount);
  // The welcome discount lowers the taxes, and the basket shows it as a discount of its own.
  const taxed = minus(discounted, unit.welcomeDiscount);
  const iepsTax = getIEPSTaxValue(unit.tax, taxed, unit.siteId, baseUnits);
  const tax = GetProductTaxes(plus(taxed, iepsTax), unit.tax, unit.siteId, baseUnits).value;
  const price = showPricesWithOutTax(unit.siteId) ? discounted : plus(discounted, plus(iepsTax, tax));
  return { price, discount, tax, iepsTax, discountPercent, unitPrice: dividedBy(price, baseUnits) };
}

interface Tier {
  percent: keyof LayeredField;
  qty: keyof LayeredField;
  extraCondition?: Pick<LayeredPriceData, 'conditionKey' | 'conditionProduct'>;
}

const tiers: readonly Tier[] = [
  { percent: 'first_layered_discount', qty: 'buy_qty' },
  {
    percent: 'second_layered_discount',
    qty: 'buy_qty_second',
    extraCondition: { conditionKey: 'second_layered_condition', conditionProduct: 'second_layered_product_condition' },
  },
  {
    percent: 'third_layered_discount',
    qty: 'buy_qty_third',
    extraCondition: { conditionKey: 'third_layered_condition', conditionProduct: 'third_layered_product_condition' },
  },
  {
    percent: 'fourth_layered_discount',
    qty: 'buy_qty_fourth',
    extraCondition: { conditionKey: 'fourth_layered_condition', conditionProduct: 'fourth_layered_product_condition' },
  },
];

/** The prices of a promotion with several quantities; a quantity without a percentage has none. */
export function getLayeredPricing(promotion: PromotionalProduct, unit: SaleUnit): LayeredPriceData[] {
  const action = actionOf(promotion);
  return tiers.flatMap(({ percent, qty, extraCondition }) => {
    const discountPercent = layeredField(action, percent);
    if (!discountPercent) return [];
    return [{ qty: layeredField(action, qty), ...getLayeredPriceData(unit, discountPercent), ...extraCondition }];
  });
}

/** The one price of a layered combination, with the quantity of the product's own group. */
export function getLayeredCombinationPricing(promotion: PromotionalProduct, unit: SaleUnit): LayeredPriceData[] {
  const action = actionOf(promotion);
  const qty = combinationQuantities(layeredField(action, 'buy_quantity'))[promotion.conditionOrder ?? 0];
  if (!(Number(qty) > 0)) return [];
  return [{ ...getLayeredPriceData(unit, layeredField(action, 'percentage')), qty }];
}

/** One quantity for each list of products. */
export const combinationQuantities = (quantities: Amount): string[] => String(quantities ?? '').split(',');
