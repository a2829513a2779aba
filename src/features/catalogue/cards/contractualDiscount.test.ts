/*
 * Checks that the banner needs both a contractual percentage above 0 and a market that shows the
 * label.
 */
import { CountrySiteId } from '@/config/markets';

import { isContractualBannerVisible } from './contractualDiscount';

test.each([
  { market: 'Spain', percents: [0, 5], isVisible: true },
  { market: 'Spain', percents: [0], isVisible: false },
  { market: 'Poland', percents: [5], isVisible: false },
] as const)('the banner in $market with $percents: $isVisible', ({ market, percents, isVisible }) => {
  const products = percents.map(percent => ({ discount: { contractualDiscount: { value: 0, percent } } }));
  // The leading empty product has no discount and must count as 0, not throw.
  expect(isContractualBannerVisible([{}, ...products], CountrySiteId[market])).toBe(isVisible);
});
