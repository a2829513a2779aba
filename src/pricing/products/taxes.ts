import { useFeatureFlags } from '@/config/flags/featureFlags';
import { type Market, marketOf, type SiteId } from '@/config/markets';
import { percentOf, plus, rateOf, times } from '@/pricing/amounts';
import type { Amount } from '@/utils/decimals';

import type { Product, TaxEntry, ValueAndPercent } from './types';

export const TaxType = {
  ZI07: 'ZI07',
  ZI42: 'ZI42',
  VAT: 'VAT',
  SHIPPING: 'Shipping',
  SUGAR: 'Sugar Tax',
  ECO: 'Eco Tax',
  RE: 'RE',
  ZMWS: 'ZMWS',
  OUTPUT: 'Output Tax',
  IEPS: 'IEPS',
  ICMS: 'ICMS ST',
  IVA21: 'IVA21',
} as const;

const TaxValueType = { FLAT: 'Flat', PERCENT: '%', PERCENTAGE: 'Percentage' } as const;

type TaxList = readonly TaxEntry[] | null | undefined;

const mainTaxes: Readonly<Record<Market, string>> = {
  Argentina: TaxType.IVA21,
  Brazil: TaxType.ZI42,
  Chile: TaxType.ZI07,
  Colombia: TaxType.ZI42,
  DominicanRepublic: TaxType.ZMWS,
  Mexico: TaxType.VAT,
  MexicoWholesaler: TaxType.ZI42,
  NewZealand: TaxType.OUTPUT,
  Poland: TaxType.VAT,
  Portugal: TaxType.VAT,
  Romania: TaxType.ZI42,
  Russia: TaxType.VAT,
  Spain: TaxType.VAT,
  Thailand: TaxType.ZI42,
  Turkey: TaxType.VAT,
};

/** The type of the market's main tax. */
export function getTaxType(siteId: SiteId): string {
  const market = marketOf(siteId);
  return market ? mainTaxes[market] : TaxType.ZI42;
}

/** Taxes that a market prices apart. IEPS is apart everywhere, because the other taxes are charged on top of it. */
const taxesApart: { readonly [name in Market]?: readonly string[] } = {
  Spain: [TaxType.IEPS, TaxType.ECO, TaxType.SUGAR],
  Poland: [TaxType.IEPS, TaxType.SUGAR],
};
const onlyIEPS: readonly string[] = [TaxType.IEPS];

const noTax: ValueAndPercent = { value: 0, percent: 0 };

/** One tax on the price of so many base units, each of which owes a flat tax. An entry without a value is no tax. */
function getTaxValue(base: Amount, entry: TaxEntry, baseUnits = 1): ValueAndPercent {
  const { valueType } = entry;
  const value = Number(entry.value ?? 0);
  if (valueType === TaxValueType.PERCENT || valueType === TaxValueType.PERCENTAGE) {
    return { value: percentOf(value, base), percent: value };
  }
  const amount = times(value, baseUnits);
  return { value: amount, percent: rateOf(amount, base) };
}

/** The first tax of a type. */
export function GetProductTaxByType(base: Amount, taxes: TaxList, type: string, baseUnits = 1): ValueAndPercent {
  const tax = taxes?.find(entry => entry.type === type);
  return tax ? getTaxValue(base, tax, baseUnits) : noTax;
}

/** All taxes that the market does not price apart, each on the same base. */
export function GetProductTaxes(base: Amount, taxes: TaxList, siteId: SiteId, baseUnits = 1): ValueAndPercent {
  if (!taxes) return noTax;
  const market = marketOf(siteId);
  const apart = (market && taxesApart[market]) ?? onlyIEPS;
  const total = { value: 0, percent: 0 };
  for (const entry of taxes) {
    if (apart.includes(entry.type)) continue;
    const tax = getTaxValue(base, entry, baseUnits);
    total.value = plus(total.value, tax.value || 0);
    total.percent = plus(total.percent, tax.percent || 0);
  }
  return total;
}

/** Mexico's special tax on production and services. */
export function getIEPSTaxValue(taxes: TaxList, base: Amount, siteId: SiteId, baseUnits = 1): number {
  return useFeatureFlags(siteId).isMexico ? GetProductTaxByType(base, taxes, TaxType.IEPS, baseUnits).value : 0;
}

export function hasSugarTax(product: Product): TaxEntry | undefined {
  return product.price?.tax?.find(({ type }) => type === TaxType.SUGAR);
}

export const calculateTax = ({ value }: TaxEntry, quantity: number) => Number(value ?? 0) * quantity;
