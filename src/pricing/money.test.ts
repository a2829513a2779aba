/*
 * Compares what the money formatters write with literal texts, market by market. The market helper
 * makes the settings and plain levels the blanks, so the expectations can use ordinary spaces. One
 * test swaps Intl.NumberFormat for a version that rounds differently and loads its own copy of the
 * module; the others share one copy and its cached writers.
 */
import { CountrySiteId } from '@/config/markets';

import {
  type MoneySettings,
  moneyFormatter,
  NumberToCurrency,
  roundOfNumber,
  roundOfNumberPrecisely,
  updateItemCurrency,
} from './money';

const market = (name: keyof typeof CountrySiteId, currencyType: string, currencyCode: string, leading = false) => ({
  siteId: CountrySiteId[name],
  currencyType,
  currencyCode,
  leading,
});
const spain = market('Spain', 'es-ES', 'EUR');
const romania = market('Romania', 'ro-RO', 'RON');

/** Locales separate digits with several kinds of blanks. */
const plain = (text: string) => text.replace(/\s/g, ' ');

// Spain borrows a German format for 1234.5, hence the dot. In -1234.5 the minus makes five
// characters before the point, so the Spanish format is used, leaves the digits in one run and
// gets a space instead. An amount that rounds to nothing keeps its minus.
test.each<[MoneySettings, number | string, string]>([
  [spain, 0, '0,00 €'],
  [spain, 1234.5, '1.234,50 €'],
  [spain, 10000.5, '10.000,50 €'],
  [spain, -1234.5, '- 1 234,50 €'],
  [spain, -0.001, '- 0,00 €'],
  [market('Portugal', 'pt-PT', 'EUR'), 1234.5, '1 234,50 €'],
  [market('Portugal', 'pt-PT', 'EUR'), -1234.5, '- 1 234,50 €'],
  [market('Poland', 'pl-PL', 'PLN'), '1234.5', '1 234,50 zł'],
  [market('Turkey', 'tr-TR', 'TRY', true), -12.5, '- ₺ 12,50'],
  [market('Mexico', 'es-MX', 'MXN', true), 1234567.891, '$ 1,234,567.89'],
  [market('Colombia', 'es-CO', 'COP', true), 1234.5, '$ 1.235'],
  [romania, 12.4, '12 ron'],
])('%p writes %p as %p', (settings, amount, text) => {
  const written = moneyFormatter(settings).currencyFormat(amount);
  expect(plain(written)).toBe(text);
  // No line ends inside it.
  expect(written).not.toContain(' ');
});

test('an amount on a half is rounded up where the device would round it to the even digit', () => {
  // Kept before the spy takes its place, or the mock would call itself.
  const { NumberFormat } = Intl;
  const format = jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation(
      (locale, options) => new NumberFormat(locale, Object.assign({ roundingMode: 'halfEven' }, options)),
    );
  // The module caches its formats, so only a fresh copy is sure to create them through the spy. It
  // also keeps the altered formats out of the later tests.
  jest.isolateModules(() => {
    const money: typeof import('./money') = require('./money');
    const { currencyFormat, currencyFormatForRewards } = money.moneyFormatter(romania);
    // Rounding to the even digit would give 12 for 12.5 and 0 for 0.5; 13.5 becomes 14 either way.
    expect([12.5, '13.5', -12.5, 0.5].map(amount => plain(currencyFormat(amount)))).toEqual([
      '13 ron',
      '14 ron',
      '- 13 ron',
      '1 ron',
    ]);
    expect(plain(currencyFormatForRewards(12.5))).toBe('13 ron');
    expect(plain(money.moneyFormatter(spain).currencyFormat(1.125))).toBe('1,13 €');
  });
  format.mockRestore();
});

test('an amount that is none has no text', () => {
  const { currencyFormat, pointFormat } = moneyFormatter(spain);
  expect([undefined, null, '', false, Number.NaN, 'twelve'].map(value => currencyFormat(value as never))).toEqual(
    Array(6).fill(''),
  );
  expect([undefined, null, Number.NaN].map(pointFormat)).toEqual(['', '', '']);
  // Here 0 belongs in the list, since a product price of 0 has no text, whereas currencyFormat
  // writes it as "0,00 €".
  expect([undefined, null, '', 0, Number.NaN].map(value => updateItemCurrency(value, false, spain))).toEqual(
    Array(5).fill(''),
  );
});

test('product prices, reward prices and points', () => {
  expect(plain(updateItemCurrency(1234.56, true, spain))).toBe('1.235 €');
  expect(plain(updateItemCurrency(7, false, { ...romania, siteId: '18' }))).toBe('7 ron');
  expect(plain(moneyFormatter(romania).currencyFormatForRewards(1234))).toBe('1.234 ron');
  // Reward prices leave the sign where the locale puts it, so no space follows the minus.
  expect(plain(moneyFormatter(market('Poland', 'pl-PL', 'PLN')).currencyFormatForRewards(-1234.4))).toBe('-1 234 zł');
  // Flooring turns 12.9 into 12 and -0.5 into -1.
  expect([12.9, -0.5, 1234, -1234].map(value => plain(moneyFormatter(spain).pointFormat(value)))).toEqual([
    '12',
    '- 1',
    '1.234',
    '- 1.234',
  ]);
  expect([2.5, 3, '1.257', null, 'none'].map(moneyFormatter(spain).decimalFormat)).toEqual([
    '2,5',
    '3',
    '1,26',
    '',
    '',
  ]);
});

test('money is readable while the remote configuration is missing', () => {
  // A value of true names neither a locale nor a currency, so the device's own format is used,
  // without a symbol.
  expect(NumberToCurrency(12.5, { currencyType: true, currencyCode: true, leading: true })).toBe('12.5');
  expect(NumberToCurrency(12, { currencyType: 'no locale', currencyCode: 'EURO' })).toBe('12');
});

test('rounds halves upward', () => {
  // Calling toFixed alone on 2.675 gives 2.67, because the stored number is slightly smaller.
  // Halves go up, not away from zero, so -0.125 becomes -0.12.
  expect([2.675, -0.125, 1.5].map(value => roundOfNumber(value))).toEqual(['2.68', '-0.12', '1.50']);
  expect(roundOfNumberPrecisely(-0.0000125)).toBe(-0.000012);
});
