/*
 * Checks the line heights that `wholeLines` gives for each heading font on both kinds of phone.
 */
import type { Market } from '@/config/markets';
import { setMarket } from '@/testing/setMarket';

afterEach(() => {
  globalThis.actsAsIPhone = undefined;
});

// At size 20 a Thai heading needs 20 × 1.734 = 34.68, less 0.01 on an iPhone. Poland's needs only
// 22.8, so its 24 stays, less the same 0.01.
test.each<[Market, phone: 'iPhone' | 'Android', heading?: number, text?: number]>([
  ['Thailand', 'iPhone', 34.67, 29.99],
  ['Thailand', 'Android', 34.68, 30],
  ['Russia', 'iPhone', 25.59, 29.99],
  ['Poland', 'iPhone', 23.99, 29.99],
  ['Poland', 'Android', undefined, undefined],
])(
  '%s on an %s: lines of 24 for a heading become %p, and lines of 30 for a text %p',
  (market, phone, heading, text) => {
    setMarket(market);
    globalThis.actsAsIPhone = phone === 'iPhone';
    // Heading font and phone are read while the modules load, so each row needs fresh ones,
    // required after both are set.
    jest.isolateModules(() => {
      const { wholeLines, DomineBold, SourceSansProRegular }: typeof import('@/theme') = require('@/theme');
      const heightOf = (fontFamily: string, lineHeight?: number) =>
        wholeLines([{ fontFamily, fontSize: 20 }, [{ lineHeight }]])?.lineHeight;
      expect([heightOf(DomineBold, 24), heightOf(SourceSansProRegular, 30)]).toEqual([heading, text]);
      expect(heightOf(DomineBold)).toBeUndefined();
    });
  },
);
