/*
 * Renders the update gate around a text and checks what is seen: the app or the request to update.
 * The network call and the shop are replaced, while the flags still pass through the real loader
 * and hook. openGate prepares the answer before it renders, because the check starts on mounting.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { send } from '@/api/clients/send';
import { newerVersionInStore } from '@/platform/appUpdate';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { AppUpdateListener } from './AppUpdateListener';

// The rest of the module stays real, so that other imports from it go on working.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// By default the shop has nothing newer, which leaves the decision to the version in the flags.
jest.mock('@/platform/appUpdate', () => ({ newerVersionInStore: jest.fn(async () => false) }));

/**
 * Flag names carry the market, as in "FF.Poland.Config.VersionNumber", so the market must be set
 * before the flags are read.
 */
function openGate(newest: string) {
  setMarket('Poland');
  const flags = { 'Config.ForceAppUpdate': 'true', 'Config.VersionNumber': newest };
  const featureFlags = Object.entries(flags).map(([key, enable]) => ({ uid: `FF.Poland.${key}`, enable }));
  const request = { url: '', method: 'GET' };
  jest.mocked(send).mockResolvedValue({ status: 200, data: { featureFlags }, headers: {}, request });

  render(
    <InSafeArea>
      <AppUpdateListener>
        <Text>The app</Text>
      </AppUpdateListener>
    </InSafeArea>,
    { wrapper: appProviders(createTestStore()) },
  );
}

// Works while the installed version is at least 1.0.0 and below 2.0.0. No translations are loaded
// here, so "Update available" is the gate's built-in title.
test.each([
  ['2.0.0', 'Update available'],
  ['1.0.0', 'The app'],
])('before any texts are loaded, version %s in the shop shows "%s"', async (newest, text) => {
  openGate(newest);
  await waitFor(() => screen.getByText(text));
});

test('a shop that does not say whether it has a newer version keeps nobody out', async () => {
  jest.useFakeTimers();
  // This promise never settles, so only the time limit can end the wait. It must be in place
  // before the gate opens, since the check asks the shop once.
  jest.mocked(newerVersionInStore).mockReturnValueOnce(new Promise(() => {}));
  openGate('1.0.0');
  // Has to be longer than the limit in useAppUpdate. The async form also lets promises settle
  // between timers, and `act` applies the state they set.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.getByText('The app')).toBeOnTheScreen();
});
