/*
 * Runs the same calls twice, first in a development build and then with the market set to
 * production, and reads what arrived from two global records.
 */
import { setMarket } from '@/testing/setMarket';

import { setUserData, setUserDataBoolean, setUserVarsFS, startCustomTimer, startSession } from './instrumentation';

const report = () => {
  startSession('Home');
  startCustomTimer('Basket');
  // Eight values go in and three arrive, as text: 0, false, '', null and undefined are dropped.
  // The call after the loop shows that setUserDataBoolean does pass a false on.
  for (const value of [12, true, 'text', 0, false, '', null, undefined]) setUserData('key', value);
  setUserDataBoolean('key', false);
  setUserVarsFS({});
  setUserVarsFS({ userId: '501' });
};

test('both services hear of screens, timers and user data, and nothing in a development build', () => {
  report();
  expect(globalThis.recording?.events ?? []).toEqual([]);
  expect(globalThis.monitoringReports ?? []).toEqual([]);

  setMarket('Poland', { ENVIRONMENT: 'production' });
  report();
  expect(globalThis.recording).toEqual({
    events: [{ name: 'screen_view', properties: { screen_name: 'Home' } }],
    pages: [],
    userVariables: [{ userId: '501' }],
  });
  expect(globalThis.monitoringReports).toEqual([
    ['startSessionFrame', 'Home'],
    ['startTimer', 'Basket'],
    ['setUserData', 'key', '12'],
    ['setUserData', 'key', 'true'],
    ['setUserData', 'key', 'text'],
    ['setUserDataBoolean', 'key', false],
  ]);
});
