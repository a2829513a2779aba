import {
  getContractualDiscountTypesVanAndPreSell,
  getPromotionalDiscountTypesVanAndPreSell,
} from '@/config/byMarket/discountTypes';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { minus, percentOf, plus, rateOf } from '@/pricing/amounts';
import { convertToFixed, GetTotal } from '@/utils/decimals';

import type { PriceAdjustment, PriorityDiscountStep, ValueAndPercent } from './types';

/** Names of the kinds of discount. */
export const DiscountType = {
  ADJUSTMENT: 'adjustment',
  CONTRACTUAL: 'contractDiscount',
  PROMOTIONAL: 'promotionDiscount',
} as const;

export const ValueType = { FLAT: 'COP', PERCENT: '%', PERCENTAGE: 'Percentage' } as const;

/** What the store's agreements make of a price. */
export interface PriceAdjustments {
  contractual: ValueAndPercent;
  /** Missing where adjustments have priorities, as are the surcharge and the ids. */
  promotional?: ValueAndPercent;
  /** Shown to nobody and left out of the price. */
  surcharge?: ValueAndPercent;
  /** Ids of the agreements, separated by commas. */
  adjusmentsIds?: string;
  /** The steps of adjustments that have priorities. */
  discounts?: PriorityDiscountStep[];
}

interface AdjustmentSettings {
  siteId?: SiteId;
  /** Each priority takes its percentage off what the ones before it left. */
  enablePriorityCalculation?: boolean;
  /** Each discount is rounded to cents. */
  roundOffTwoDecimals?: boolean;
}

const none: ValueAndPercent = { value: 0, percent: 0 };

const isPercentage = ({ unit }: PriceAdjustment) => unit === ValueType.PERCENT || unit === ValueType.PERCENTAGE;

/** Discounts and surcharges that the back end set for the store, on a base amount. */
export function GetProductPriceAdjustments(
  base = 0,
  adjustments?: readonly PriceAdjustment[] | null,
  { siteId, enablePriorityCalculation, roundOffTwoDecimals = false }: AdjustmentSettings = {},
): PriceAdjustments {
  if (!adjustments?.length) return { surcharge: none, contractual: none, promotional: none, adjusmentsIds: '' };
  if (enablePriorityCalculation) return discountByPriority(base, adjustments);

  const values = useFeatureFlags(siteId).isDiscountTypesForVanAndPreSell
    ? contractualThenPromotional(base, adjustments, siteId, roundOffTwoDecimals)
    : { contractual: adjustments.map(entry => discountOn(entry, base, roundOffTwoDecimals)), promotional: [] };

  const contractual = totalOf(values.contractual);
  const isSurcharge = contractual.value > 0;
  return {
    surcharge: isSurcharge ? contractual : none,
    contractual: isSurcharge ? none : negated(contractual),
    promotional: isSurcharge ? none : negated(totalOf(values.promotional)),
    adjusmentsIds: adjustments.map(({ id }) => id).join(','),
  };
}

/** A rate that can't be read changes nothing; as it is, it would stop the pricing of the whole catalogue. */
const readable = (rate: PriceAdjustment['rate']) => Number(rate) || 0;

/** An adjustment's signed value and percentage of a base amount. */
function discountOn(adjustment: PriceAdjustment, base: number, roundToCents: boolean): ValueAndPercent {
  const rate = readable(adjustment.rate);
  const isPercent = isPercentage(adjustment);
  const value = isPercent ? percentOf(rate, base) : rate;
  return {
    value: roundToCents ? convertToFixed(value, 2) : value,
    percent: isPercent ? rate : rateOf(rate, base),
  };
}

/**
 * Van and pre-sales stores have one contractual percentage, and promotional ones on the price that it leaves.
 * Adjustments of other types and flat ones don't count.
 */
function contractualThenPromotional(
  base: number,
  adjustments: readonly PriceAdjustment[],
  siteId: SiteId,
  roundToCents: boolean,
) {
  const percentages = adjustments.filter(isPercentage);
  const ofTypes = (types: readonly string[]) => percentages.filter(({ type }) => type && types.includes(type));
  const contractual = ofTypes(getContractualDiscountTypesVanAndPreSell(siteId)).slice(0, 1);
  const promotional = ofTypes(getPromotionalDiscountTypesVanAndPreSell(siteId));

  const discountedBase = contractual.reduce((left, { rate }) => plus(left, percentOf(readable(rate), base)), base);
  return {
    contractual: contractual.map(entry => discountOn(entry, base, roundToCents)),
    promotional: promotional.map(entry => discountOn(entry, discountedBase, roundToCents)),
  };
}

const totalOf = (values: ValueAndPercent[]): ValueAndPercent => ({
  value: GetTotal(values, 'value'),
  percent: GetTotal(values, 'percent'),
});

/** A discount is sent below 0 and shown above it. */
const negated = ({ value, percent }: ValueAndPercent): ValueAndPercent => ({
  value: minus(0, value),
  percent: minus(0, percent),
});

/** Rates of one priority add up; those of the next apply to what is left. Every rate is read as a percentage. */
function discountByPriority(base: number, adjustments: readonly PriceAdjustment[]): PriceAdjustments {
  const rates = new Map<PriorityDiscountStep['priority'], number>();
  for (const { priority, rate } of adjustments) rates.set(priority, plus(rates.get(priority) ?? 0, readable(rate)));
  const inOrder = [...rates].sort(([a], [b]) => (a ?? Number.MAX_VALUE) - (b ?? Number.MAX_VALUE));

  let netSum = base;
  const discounts = inOrder.map(([priority, rate]) => {
    netSum += (rate * netSum) / 100;
    return { discountAmount: minus(base, netSum), netSum, discountPercentage: rate, priority };
  });
  const value = minus(base, netSum);
  return {
    contractual: { value, percent: convertToFixed(rateOf(value, base), 2) },
    discounts,
  };
}
