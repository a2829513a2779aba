import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useRenewalAfterAbsence } from './useRenewalAfterAbsence';

jest.mock('@/features/session/renewal/renewal', () => ({ authenticateAutoLogin: jest.fn(() => () => {}) }));

test.each([
  ['30:59', true, false],
  ['31:00', true, true],
  ['90:00', false, false],
])('back after %s minutes, signed in %p: renews %p', (time, loginstatus, renews) => {
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  jest.mocked(authenticateAutoLogin).mockClear();
  renderHook(useRenewalAfterAbsence, { wrapper: appProviders(createTestStore({ user: { loginstatus } })) });
  const enter = (state: AppStateStatus) => {
    for (const [, listener] of listen.mock.calls) listener(state);
  };

  enter('background');
  const [minutes, seconds] = time.split(':').map(Number);
  now.mockReturnValue(((minutes ?? 0) * 60 + (seconds ?? 0)) * 1000);
  // Phones pass through here on the way back.
  enter('inactive');
  enter('active');
  enter('active');
  const renewal = { canRedirect: true, isUpdateTokenOnly: true };
  expect(jest.mocked(authenticateAutoLogin).mock.calls).toEqual(renews ? [[renewal]] : []);
  now.mockRestore();
});
