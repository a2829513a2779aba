/*
 * Checks tax amounts and rates on small bases that can be worked out by hand, running one list of
 * four taxes through several markets to show which of them count.
 */
import { CountrySiteId, type SiteId } from '@/config/markets';

import { GetProductTaxByType, GetProductTaxes, getIEPSTaxValue, getTaxType, TaxType } from './taxes';
import type { TaxEntry } from './types';

const percent = (type: string, value: number): TaxEntry => ({ type, value, valueType: '%' });
/**
 * Any unit text other than "%" and "Percentage" makes the value an amount, so a currency code will
 * do.
 */
const flat = (type: string, value: number): TaxEntry => ({ type, value, valueType: 'EUR' });

const taxes = [percent(TaxType.VAT, 21), flat(TaxType.ECO, 0.5), percent(TaxType.SUGAR, 10), percent(TaxType.IEPS, 8)];

// On a base of 4, VAT is 0.84, eco 0.5 (a rate of 12.5) and sugar 0.4: Spain keeps VAT, Poland
// adds eco, Mexico adds both.
test.each<[string, SiteId, number, number]>([
  ['sugar and eco tax are apart', String(CountrySiteId.Spain), 0.84, 21],
  ['sugar tax is apart', CountrySiteId.Poland, 1.34, 33.5],
  ['only IEPS is apart', CountrySiteId.Mexico, 1.74, 43.5],
])('%s', (_name, siteId, value, rate) => {
  expect(GetProductTaxes(4, taxes, siteId)).toEqual({ value, percent: rate });
});

test('a tax by its type', () => {
  expect(GetProductTaxByType(4, taxes, TaxType.ECO)).toEqual({ value: 0.5, percent: 12.5 });
  // Entries of one type are not summed: the first, 21% of 10, wins.
  expect(GetProductTaxByType(10, [percent('A', 21), percent('A', 5)], 'A')).toEqual({ value: 2.1, percent: 21 });
  expect(GetProductTaxByType(10, undefined, 'A')).toEqual({ value: 0, percent: 0 });
  expect(GetProductTaxByType(10, [{ type: 'A', valueType: 'EUR' }], 'A')).toEqual({ value: 0, percent: 0 });
  expect(getTaxType('13')).toBe('VAT');
  expect(getTaxType(undefined)).toBe('ZI42');
});

test('IEPS is a tax of Mexico alone', () => {
  expect(getIEPSTaxValue(taxes, 50, CountrySiteId.Mexico)).toBe(4);
  expect(getIEPSTaxValue(taxes, 50, CountrySiteId.MexicoWholesaler)).toBe(0);
});
