/*
 * Checks how a store's adjustments turn into contractual and promotional discounts, surcharges and
 * priority steps. Rates go in with their sign, below 0 for a discount, and discounts are expected
 * back as positive amounts. The site and the settings choose between three ways of reckoning:
 * adding everything up, one contractual type followed by promotional ones, or priority by
 * priority.
 */
import { CountrySiteId } from '@/config/markets';

import { GetProductPriceAdjustments, type PriceAdjustments } from './priceAdjustments';
import type { PriceAdjustment } from './types';

/**
 * The percent sign is the default unit; units that don't stand for a percentage, such as COP, make
 * the rate a flat amount. The fixed id 7 explains the repeated '7,7' among the results.
 */
const adjustment = (rate: number, unit = '%', more: Partial<PriceAdjustment> = {}) => ({ id: 7, rate, unit, ...more });
const none = { value: 0, percent: 0 };

// A flat surcharge of 2 on 50 counts as 4%, so with -10% the sum is -3 and -6%, shown as 3 and 6.
// In Chile ZD30 takes 5 off 100 first, and ZD34 then takes 10% of the remaining 95, or 9.5; ZD36
// changes neither total. Priority 1 adds -10 and -5 to leave 85, and priority 2 takes 10% of that,
// leaving 76.5, whatever the order of the input.
test.each<[string, number, PriceAdjustment[], Parameters<typeof GetProductPriceAdjustments>[2], PriceAdjustments]>([
  ['no adjustment', 50, [], { enablePriorityCalculation: true }, { adjusmentsIds: '', contractual: none }],
  ['a percentage', 50, [adjustment(-10)], {}, { adjusmentsIds: '7', contractual: { value: 5, percent: 10 } }],
  [
    'a discount and a flat surcharge',
    50,
    [adjustment(-10), adjustment(2, 'COP', { id: 'B' })],
    {},
    { adjusmentsIds: '7,B', contractual: { value: 3, percent: 6 } },
  ],
  [
    'a rate that came empty',
    50,
    // @ts-expect-error Back ends send it.
    [adjustment(-10), adjustment('')],
    {},
    { adjusmentsIds: '7,7', contractual: { value: 5, percent: 10 } },
  ],
  [
    'promotional percentages, beside a contractual rate that came empty',
    100,
    // @ts-expect-error Back ends send it.
    [adjustment('', '%', { type: 'ZD30' }), adjustment(-10, '%', { type: 'ZD34' })],
    { siteId: CountrySiteId.Chile },
    { contractual: none, promotional: { value: 10, percent: 10 } },
  ],
  [
    'a priority with rates that came empty',
    100,
    // @ts-expect-error Back ends send it.
    [adjustment(-10, '%', { priority: 1 }), ...['', null].map(rate => adjustment(rate, '%', { priority: 1 }))],
    { siteId: CountrySiteId.Russia, enablePriorityCalculation: true },
    { contractual: { value: 10, percent: 10 } },
  ],
  ['a discount without a price', 0, [adjustment(-2, 'COP')], {}, { contractual: { value: 2, percent: 0 } }],
  ['a rise', 50, [adjustment(5)], {}, { surcharge: { value: 2.5, percent: 5 }, contractual: none }],
  [
    'a rounded discount',
    3.33,
    [adjustment(-7)],
    { siteId: CountrySiteId.Poland, roundOffTwoDecimals: true },
    { contractual: { value: 0.23, percent: 7 } },
  ],
  [
    'one contractual type, then promotional ones',
    100,
    [
      adjustment(-10, '%', { type: 'ZD34' }),
      adjustment(-5, '%', { type: 'ZD30' }),
      adjustment(-3, '%', { type: 'ZD36' }),
    ],
    { siteId: CountrySiteId.Chile },
    { contractual: { value: 5, percent: 5 }, promotional: { value: 9.5, percent: 10 } },
  ],
  [
    'a flat discount where only percentages count',
    100,
    [adjustment(-5, 'CLP', { type: 'ZD30' })],
    { siteId: CountrySiteId.Chile },
    { contractual: none, promotional: none, adjusmentsIds: '7' },
  ],
  [
    'priorities, the last first',
    100,
    [
      adjustment(-10, '%', { priority: 2 }),
      adjustment(-10, '%', { priority: 1 }),
      adjustment(-5, '%', { priority: 1 }),
    ],
    { siteId: CountrySiteId.Russia, enablePriorityCalculation: true },
    {
      contractual: { value: 23.5, percent: 23.5 },
      discounts: [
        { discountAmount: 15, netSum: 85, discountPercentage: -15, priority: 1 },
        { discountAmount: 23.5, netSum: 76.5, discountPercentage: -10, priority: 2 },
      ],
    },
  ],
])('%s', (_name, base, adjustments, settings, result) => {
  // Fields that a row leaves out aren't compared, so a row can't show that some other field stayed
  // away.
  expect(GetProductPriceAdjustments(base, adjustments, settings)).toMatchObject(result);
});
