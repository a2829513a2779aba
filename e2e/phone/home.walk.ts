/*
 * Logs in on a new phone for each market and waits for an item on Home, each time with a mobile
 * number of that market's own length.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

// One market for each layout of the log-in.
test.each([
  { market: 'Poland', mobile: '501234101' },
  { market: 'Mexico', mobile: '5512345101' },
  { market: 'Chile', mobile: '912345101' },
] as const)('$market: from the splash to Home and its announcements', async ({ market, mobile }) => {
  const phone = await openPhone({ market });
  await walkToHome(phone, mobile);
  await phone.find('vw_item');
});
