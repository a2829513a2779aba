import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react-native';
import { Profiler } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import type { Market } from '@/config/markets';
import { useToast } from '@/hooks/toasts/useToast';
import { notificationsLoaded } from '@/state/global/actions';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { HomeView } from './HomeView';

// Only `send` is replaced; the rest of that module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const Stack = createNativeStackNavigator();
const translation = translationsIn('en');

interface Opened {
  market?: Market;
  flags?: Record<string, string>;
  features?: string[];
}

async function open({ market = 'Poland', flags = {}, features = [] }: Opened) {
  setMarket(market);
  const backEnd = answerCalls({});
  // The names of flags carry the market, so 'Config.VersionNumber' opened for Russia becomes
  // 'FF.Russia.Config.VersionNumber'.
  const store = createTestStore({
    store: { currentStore: { storeId: '1', permissions: 'CEDO' }, currentStoreId: '1' },
    global: {
      translation,
      contentDataWithToken: [{ id: 'news', tags: ['Announcements'] }],
      currentLanguage: 'en',
      featureFlags: Object.entries(flags).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable })),
    },
  });
  const Providers = appProviders(store, features);
  // The profiler reports each commit in which something below it rendered, so a section that draws
  // by itself is noticed too.
  const drawn = jest.fn();
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home">
              {() => (
                <Profiler id="home" onRender={drawn}>
                  <HomeView />
                </Profiler>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  // Lets pending promises and the deferred part of the screen run; before that the lower sections
  // and the popups may not be there.
  await act(async () => {});
  // The calls are read when asked for, so requests sent after opening are included.
  return { store, drawn, calls: () => backEnd.mock.calls.map(([{ method, url }]) => `${method} ${url}`) };
}

const has = (id: string) => screen.queryAllByTestId(id).length > 0;

test.each([
  { market: 'Poland', features: [], helpline: true, footer: false },
  { market: 'Mexico', features: ['enable-whatsapp-contact'], helpline: false, footer: false },
  { market: 'Russia', features: [], helpline: true, footer: true },
] as const)('$market: helpline $helpline, privacy footer $footer', async ({ market, features, helpline, footer }) => {
  await open({ market, features: [...features] });
  expect(has('announcement_carousel_card')).toBe(true);
  expect(has('vw_helpline_number_call')).toBe(helpline);
  expect(has('vw_privacy_policy_button')).toBe(footer);
});

test('neither a toast nor the badge of the bell draws anything again', async () => {
  jest.useFakeTimers(); // The toast's time runs on after the test.
  const { store, drawn } = await open({});
  // The hook is rendered in a tree of its own, outside the profiler, so its own renders don't
  // count.
  const { result } = renderHook(useToast, { wrapper: appProviders(store) });
  // Forgets the renders of the opening, so that only those caused by the toast and the
  // notifications remain.
  drawn.mockClear();
  await act(async () => {
    result.current.showToast({ type: ToastType.ERROR });
    store.dispatch(notificationsLoaded([]));
  });
  expect(drawn).not.toHaveBeenCalled();
});

test("the rewards say that the store's points could not be loaded, and ask for both again", async () => {
  jest.useFakeTimers();
  // `open` sets up no answers, so the points fail to load and the rewards show that failure as
  // theirs.
  await open({ market: 'Chile' });
  const rewards = () => within(screen.getByTestId('vw_home_rewards'));
  expect(rewards().queryByTestId('scrollView_loadFailure')).not.toBeNull();

  // Answers are given only now, so it must be the press that brings the rewards. Both are needed:
  // the catalogue isn't asked for until the points are there.
  answerCalls({ 'points/1': [200, { points: 5 }], rewards: [200, { items: [{ id: 1, points: 1, inStock: true }] }] });
  fireEvent.press(rewards().getByTestId('btn_browseProductBtn'));
  // The asynchronous form lets promises settle between the timers, which a chain of two loads
  // relies on.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(rewards().queryByTestId('scrollView_loadFailure')).toBeNull();
  expect(rewards().queryByTestId('carousel-reward-card-container')).not.toBeNull();
});

const forced = { 'Config.ForceAppUpdate': 'true' };

// An update is asked for only if it is forced and the version number is the higher one; each of
// the other rows lacks one of the two.
test.each([
  { flags: { ...forced, 'Config.VersionNumber': '1.0.1' }, asks: true },
  { flags: { ...forced, 'Config.VersionNumber': '1.0.0' }, asks: false },
  { flags: { 'Config.VersionNumber': '1.0.1' }, asks: false },
])('with $flags the app asks for an update: $asks', async ({ flags, asks }) => {
  const { calls } = await open({ market: 'Russia', flags });
  expect(has('confirmation_modal_try_again')).toBe(asks);
  // While the update is demanded the points must not be requested, so this is the exact opposite
  // of `asks`.
  expect(calls().includes('POST points/1')).toBe(!asks);
});
