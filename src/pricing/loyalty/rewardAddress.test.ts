/*
 * Checks where a reward order is sent: to an address chosen by the user, to none for the store's
 * own, or with the holder's data for a digital card.
 */
import { setupDateTime } from '@/utils/dateTime';

import { createAddress } from './rewardAddress';

/**
 * Selected and filled in, yet it must be passed over because it is the default.
 */
const own = { isDefault: true, isSelected: true, data: { city: 'Ankara' } };
const chosen = { isSelected: true, data: { city: 'Izmir' } };
const phone = { phoneNumber: '555', isMobile: true };

test("goes to the address that was chosen instead of the store's own", () => {
  expect(createAddress({ ...phone, addresses: [own, chosen] })).toEqual({ city: 'Izmir', phoneNumber: '555' });
  expect(createAddress({ ...phone, addresses: [own] })).toBeUndefined();
});

test('a digital card names its holder, born in the common era', () => {
  // Under these settings the year must still be 1990 and the month English.
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  const card = { rewardCartType: 'visa card', visaRewardType: 'digital', data: { IDNumber: '7', DOB: '1990-03-05' } };
  expect(createAddress({ ...phone, ...card })).toEqual({ IDNumber: '7', DOB: '05-March-1990', phoneNumber: '555' });
  // The settings outlive the call, so they are put back for whatever runs next.
  setupDateTime({});
});
