/*
 * Checks that the push functions hand the right settings and user to the service, survive its
 * failures, and leave it alone in a market without push messages.
 */
import { removeFeatureFromCountryObject } from '@/config/flags/featureTables';
import { CountrySiteId } from '@/config/markets';
import { push } from '@/platform/push';
import { setMarket } from '@/testing/setMarket';

import {
  clearPushMessages,
  getChannelID,
  initializeAirShip,
  onPushTap,
  registeredUserOnAirship,
  signoutUserFromAirship,
} from './push';

/**
 * A function, so that each expectation sees the device as it is at that moment.
 */
const device = () => globalThis.pushDevice;

test.each([
  ['Poland', 'eu'],
  ['Mexico', 'us'],
  ['Argentina', undefined],
] as const)("starts with %s's keys and data centre", async (market, region) => {
  setMarket(market);
  await initializeAirShip();
  expect(device()?.settings).toEqual({ key: 'push-key', secret: 'push-secret', region });
});

test('the phone belongs to whoever is signed in', () => {
  registeredUserOnAirship('600100200');
  expect(device()?.user).toBe('600100200');
  signoutUserFromAirship();
  expect(device()?.user).toBeNull();
});

test('a service that fails does not disturb the app', async () => {
  // Both rejections hold for one call, so later tests get the usual behaviour back.
  jest.spyOn(push, 'start').mockRejectedValueOnce(new Error('no network'));
  jest.spyOn(push, 'setUser').mockRejectedValueOnce(new Error('not started'));
  await expect(initializeAirShip()).resolves.toBeUndefined();
  // Returns nothing to await; its rejected promise has to be caught inside.
  registeredUserOnAirship('600100200');
});

test('a market without push messages never reaches the service', async () => {
  setMarket('Poland');
  // Listing Poland here takes the feature away from it.
  jest.replaceProperty(removeFeatureFromCountryObject, 'PushNotifications', [CountrySiteId.Poland]);
  // Spying on a method that is already spied on returns the same spy, so calls of earlier tests
  // are cleared before counting.
  const calls = (['start', 'channelId', 'setUser', 'clearMessages', 'listen'] as const).map(name =>
    jest.spyOn(push, name).mockClear(),
  );

  await initializeAirShip();
  registeredUserOnAirship('600100200');
  signoutUserFromAirship();
  clearPushMessages();
  // Even without the service the caller gets a function to stop listening, and calling it must
  // work.
  onPushTap(() => {})();
  expect(await getChannelID()).toBeUndefined();
  for (const call of calls) expect(call).not.toHaveBeenCalled();
});
