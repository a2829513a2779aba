/** What a line of an order can be, beside a product that was ordered and arrived. */
export type Oddity =
  | 'freeGoods'
  | 'deposit'
  | 'return'
  | 'partlyRefused'
  | 'added'
  | 'removed'
  | 'replacement'
  | 'noLongerSold'
  | 'fraction';

/** What became of an order. Without more ado it was placed online and delivered. */
export interface Story {
  status?: string;
  type?: string;
  oddLines?: readonly Oddity[];
  /** In days from today; never the day of the next delivery, which would lift the minimum order value. */
  dueIn?: number;
  isPaidByCard?: boolean;
  /** Its first product came as a gift too. */
  isAlsoFree?: boolean;
  /** What of it has been sold out since. */
  soldOut?: 'one' | 'all';
}

/** By an order's place in the store's history, newest first. Back ends write statuses in any letter case. */
const stories: Readonly<Record<number, Story>> = {
  0: { status: 'In Progress', dueIn: 1 },
  1: { status: 'In-Transit', dueIn: 0 },
  2: { oddLines: ['freeGoods', 'deposit', 'return'], isPaidByCard: true },
  3: { status: 'Partially Accepted', oddLines: ['partlyRefused', 'added', 'removed', 'replacement'] },
  4: { status: 'Return', type: 'CREDIT NOTE' },
  5: { status: 'Cancelled' },
  6: { type: 'SALES REP' },
  7: { oddLines: ['noLongerSold'] },
  8: { oddLines: ['fraction', 'partlyRefused'], isAlsoFree: true, soldOut: 'one' },
  9: { status: 'Blocked' },
  11: { status: 'Partially Delivered', oddLines: ['removed'] },
  13: { status: 'Rejected' },
  15: { status: 'Not Delivered' },
  16: { soldOut: 'all' },
  17: { status: 'Not Created' },
  19: { status: 'Out-of-Stock' },
  21: { status: 'Failed' },
  23: { status: 'Committed' },
  26: { status: 'In Progress', type: 'SALES REP' },
  31: { status: 'Return', type: 'CREDIT NOTE' },
};

const types = ['ZOR', 'ZOR', 'OFFLINE', 'ZOR', 'E-ORDER', 'ZOR', 'SALES REP', 'ZOR'];

export const storyAt = (place: number): Story => stories[place] ?? { type: types[place % types.length] };

/** Every other day in the last six weeks, every sixth before. None is of today, where it would count against a limit. */
export const daysAgoAt = (place: number) => (place < 22 ? 1 + place * 2 : 43 + (place - 21) * 6);
