/*
 * Renders the hook against a test store with a fixed clock, device id and address, and checks the
 * consent records in one market that keeps the address and one that does not.
 */
import { act, renderHook } from '@testing-library/react-native';

import { device } from '@/platform/device';
import { network } from '@/platform/network';
import { contentRefused } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useConsentRecords } from './useConsentRecords';

beforeEach(() => {
  // Months count from 0, so 2 is March. The hour 15 is expected as 03 in the records below.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 15, 4, 9) });
  jest.spyOn(device, 'id').mockResolvedValue('device-1');
  jest.spyOn(network, 'address').mockResolvedValue('10.0.0.7');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['Poland', '10.0.0.7'],
  ['NewZealand', ''],
] as const)('the consent of a user in %s carries the address "%s"', async (market, ipAddress) => {
  setMarket(market);
  const store = createTestStore({
    global: {
      contentData: [
        { id: 'privacy-policy', version_number: 4 },
        { id: 'terms-and-conditions', version_number: 3 },
      ],
    },
  });
  const { result } = renderHook(useConsentRecords, { wrapper: appProviders(store) });
  // This is the first render, before the mocked address has resolved.
  expect(result.current.deviceIp).toBe(market === 'NewZealand' ? '' : null);
  // Lets the mocked promises settle and the effects that follow from them run.
  await act(async () => {});

  const moment = { deviceSerial: 'device-1', ipAddress, date: '2024-03-05', time: '03:04:09' };
  // The terms come first although the content lists the policy first, since the hook sets the
  // order.
  const records = [
    { contentId: 'terms-and-conditions', version_number: 3, ...moment },
    { contentId: 'privacy-policy', version_number: 4, ...moment },
  ];
  expect(result.current.consentRecords).toEqual(records);
  // Content that is refused later must leave the records as they were.
  act(() => {
    store.dispatch(contentRefused());
  });
  expect(result.current.consentRecords).toEqual(records);
});
