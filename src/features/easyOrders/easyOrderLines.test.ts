/*
 * Runs past orders through `easyOrderLines` and then `orderableLines` against one small catalogue,
 * and compares both results as short strings. `shown` is what the first step must give, `added`
 * what the second leaves for the basket.
 */
import { item } from '@/features/basket/testShop';
import type { OrderLine } from '@/features/orders/types';

import { type EasyOrderLine, easyOrderLines, orderableLines } from './easyOrderLines';

/**
 * Cola comes first but is sold out, so the first case fails if the sorting is lost. The line of
 * 'unpriced' has a net price of 0 at whatever quantity, so it is shown but not added.
 */
const catalogue = [
  { ...item('cola'), outStock: true },
  item('crisps'),
  item('nuts'),
  { ...item('nuts'), id: 'unpriced', netPriceValue: 0 },
];
const bought = (id: string, quantity: number, more?: Partial<OrderLine>) => ({ id, quantity, ...more });
/**
 * Gives '6 nuts, 1.5 cola' for two lines, so one string checks ids, quantities and order; no lines
 * give ''.
 */
const written = (lines: EasyOrderLine[]) => lines.map(({ id, quantity }) => `${quantity} ${id}`).join(', ');

test.each([
  {
    name: "in the catalogue's order, sold out last, without what is no longer sold",
    items: [bought('nuts', 6), bought('gone', 1), bought('cola', 1.5), bought('crisps', 0)],
    shown: '0 crisps, 6 nuts, 1.5 cola',
    added: '6 nuts',
  },
  { name: 'all sold out', items: [bought('cola', 2)], shown: '', added: '' },
  {
    name: 'gifts',
    items: [
      bought('crisps', 1, { isPromotional: true }),
      bought('crisps', 5),
      bought('nuts', 1, { isPromotional: true }),
    ],
    shown: '5 crisps',
    added: '5 crisps',
  },
  {
    name: 'without what was handed back',
    items: [
      bought('crisps', 1, { isReturn: true }),
      bought('crisps', 5),
      bought('nuts', 1, { isReturn: true }),
      bought('unpriced', 1, { IsDeposit: true }),
    ],
    shown: '5 crisps',
    added: '5 crisps',
  },
  { name: 'no price', items: [bought('unpriced', 3)], shown: '3 unpriced', added: '' },
  {
    name: 'fractions',
    items: [bought('crisps', 2.4), bought('nuts', 0.4)],
    shown: '2.4 crisps, 0.4 nuts',
    added: '2 crisps',
  },
  { name: 'fractions rounded up', items: [bought('nuts', 0.4)], roundsUp: true, shown: '0.4 nuts', added: '1 nuts' },
  {
    name: 'accepted',
    items: [bought('nuts', 10, { acceptedQuantity: 6 })],
    accepted: true,
    shown: '6 nuts',
    added: '6 nuts',
  },
])('$name', ({ items, accepted = false, roundsUp = false, shown, added }) => {
  const lines = easyOrderLines({ items }, catalogue, accepted);
  expect(written(lines)).toBe(shown);
  // Works on the lines of the first step: 0.4 nuts become 0 and drop out, or 1 with `roundsUp`.
  expect(written(orderableLines(lines, roundsUp))).toBe(added);
});
