/*
 * Checks when the consent manager opens, and with which domain, across markets, builds, flags and
 * earlier answers. Each case prepares storage, consent data, market and flags, mounts the hook,
 * lets its promises and timers finish, then compares the calls made and the start date left in
 * storage.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import { consentManager } from '@/platform/consent';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useConsentManager } from './useConsentManager';

// Jest hoists this above the imports, so the spy below already wraps the web version.
jest.mock('@/platform/consent/consentManager', () => jest.requireActual('@/platform/consent/consentManager.web'));

const now = new Date('2024-05-20T12:00:00Z');
const openCM = jest.spyOn(consentManager, 'openCM');

interface Start {
  market?: Market;
  live?: boolean;
  /** The version that the remote configuration announces; this one is 1.0.0. */
  announced?: string;
  isOn?: boolean;
  agreed?: boolean;
  /** When the consent manager was last opened. */
  start?: string;
}

/**
 * Everything is set before renderHook, because the hook reads its inputs in an effect that runs
 * once on mount.
 */
async function openLandingPage({ market = 'Spain', isOn = true, ...given }: Start) {
  jest.useFakeTimers({ now });
  openCM.mockClear();
  await StorageService.clearLocalStorage();
  await StorageService.setLocalItem('trustArcAuthStartDate', given.start);
  jest.spyOn(consentManager, 'getConsentData').mockResolvedValue(given.agreed ? { functional: true } : {});
  setMarket(market, { ENVIRONMENT: given.live ? 'production' : 'qa' });
  const flags = { 'Config.EnableTrustArc': String(isOn), 'Config.VersionNumber': given.announced ?? '0.9.0' };
  const featureFlags = Object.entries(flags).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable }));
  renderHook(useConsentManager, { wrapper: appProviders(createTestStore({ global: { featureFlags } })) });
  await act(() => jest.runAllTimersAsync());
}

afterEach(() => jest.useRealTimers());

// The two dated cases sit on either side of the limit: 20 April 2023 is exactly 13 months back and
// still holds, while 19 March 2023 is past 14, so the manager opens although the user agreed.
test.each<Start & { opens?: string }>([
  { opens: 'brivanta.dalvero.com' },
  { agreed: true },
  { isOn: false },
  { market: 'Colombia' },
  { live: true },
  { live: true, announced: '1.0.0', opens: 'brivanta.dalvero.com' },
  { market: 'Romania', opens: 'halvestra.dalvero.com' },
  { market: 'Romania', agreed: true },
  { market: 'Romania', start: 'Thu, 20 Apr 2023 12:00:00 GMT' },
  { market: 'Romania', agreed: true, start: 'Sun, 19 Mar 2023 12:00:00 GMT', opens: 'halvestra.dalvero.com' },
])('%j', async ({ opens, ...start }) => {
  await openLandingPage(start);
  expect(openCM.mock.calls).toEqual(opens ? [[opens]] : []);
  // Only Romania's opening cases write a new date; elsewhere the stored one must be unchanged.
  const isDated = opens && start.market === 'Romania';
  expect(StorageService.getLocalItem('trustArcAuthStartDate')).toBe(
    isDated ? now.toUTCString() : (start.start ?? null),
  );
});
