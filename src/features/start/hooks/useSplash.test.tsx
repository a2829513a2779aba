/*
 * Drives the splash hook inside a real navigator, with a test store and prepared answers, and
 * watches the current route, the store and the failure message. `openSplash` mounts it all,
 * `startsWell` prepares answers for the texts, and `opens` waits for the screen that the hook
 * leads to. The answers have to be prepared before the step that sets off the loads.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { exitApp } from '@/platform/appExit';
import { experimentsFailed, translationFailed } from '@/state/global/actions';
import type { GlobalState } from '@/state/global/types';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useSplash } from './useSplash';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/platform/appExit', () => ({ exitApp: jest.fn() }));

const Stack = createNativeStackNavigator<RouteParameters>();
const featureFlags = [{ uid: 'FF.Spain.Config.CurrencyCode', enable: 'EUR' }];

/**
 * The hook is rendered as the content of the Splash screen, because it asks whether its screen has
 * the focus. The other screens are empty and serve only as places to arrive at.
 */
function openSplash(global: Partial<GlobalState>) {
  const store = createTestStore({ global });
  const Providers = appProviders(store);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Splash">{() => children}</Stack.Screen>
          <Stack.Screen name="LandingPage">{() => null}</Stack.Screen>
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>
  );
  return { store, splash: renderHook(useSplash, { wrapper }).result };
}

const startsWell = () => answerCalls({ translation: [200, { hello: { en: 'Hello' } }], content: [200, {}] });
const opens = (route: string) => waitFor(() => expect(getCurrentRoute()).toBe(route));

test('a loader and marks that the last run left on are gone', () => {
  // Being offline keeps the hook from loading anything, so no new call can turn the loader on
  // again before the state is read.
  const { store } = openSplash({ loading: true, isTranslationTimedOut: true, isInternetConnected: false });
  expect(store.getState().global).toMatchObject({ loading: false, isTranslationTimedOut: false });
});

test('an app that was closed after a failed start begins anew, for phones may only put it away', async () => {
  answerCalls({});
  const { store, splash } = openSplash({ featureFlags });
  act(() => store.dispatch(experimentsFailed()));
  // The message waits until the load of the texts has ended, so it doesn't show right after the
  // dispatch.
  await waitFor(() => expect(splash.current.failure.visible).toBe(true));
  expect(getCurrentRoute()).toBe('Splash');

  const backEnd = startsWell();
  // The message takes the focus from the splash until it is closed.
  act(() => navigationRef.navigate('Login'));
  // Both steps share one `act`. `startAnew` only resets a ref, which starts no load by itself; the
  // load runs because the focus comes back. Had the focus returned in an earlier drawing, the
  // effect would have found `hasStarted` still true and done nothing.
  act(() => {
    navigationRef.goBack();
    splash.current.failure.onConfirm();
  });
  expect(exitApp).toHaveBeenCalledTimes(1);
  await opens('LandingPage');
  // This mock was set up after the failure, so it holds the calls of the second start alone. The
  // flags were in the store from the beginning and are not asked for.
  expect(backEnd.mock.calls.map(([{ url }]) => url)).toEqual(['content', 'translation']);
});

test('who comes back to the splash is sent on, whatever has failed since the start', async () => {
  startsWell();
  // With this mark the first hand-over is expected at Login and the second at LandingPage, so the
  // test can tell the two apart.
  cameFromNotification.set(true);
  const { store, splash } = openSplash({ featureFlags });
  await opens('Login');
  act(() => store.dispatch(translationFailed()));
  act(() => navigationRef.goBack());
  // The first hand-over has set `isStartOver`, after which the failure marks no longer count.
  expect(splash.current.failure.visible).toBe(false);
  await opens('LandingPage');
});

// In the first row the storage can't be read yet, so the cleanup returns early and the password
// stays. In the second the cache is filled and holds no mark of an earlier cleanup, so the secrets
// are cleared.
test.each([
  { canRead: false, password: 'found' },
  { canRead: true, password: 'absent' },
])('an iPhone forgets what a former installation left, once it can tell: %j', async ({ canRead, password }) => {
  globalThis.actsAsIPhone = true;
  await StorageService.setEncryptedItem('rememberMe.password', 'Snacks2024');
  if (canRead) await StorageService.cloneToCache();
  startsWell();
  openSplash({ featureFlags });
  await opens('LandingPage');
  expect((await StorageService.getEncryptedItem('rememberMe.password')).kind).toBe(password);
  // The switch is global and would otherwise carry over into whatever runs next.
  globalThis.actsAsIPhone = false;
});
