/*
 * Checks when a waiting navigation may leave a page and where the user ends up. A small stack
 * holds one page with moving parts, whose loader and two windows the tests switch through `show`;
 * the other screens are empty and only count as places. Each row of the table runs its steps in
 * order, with at least five seconds of fake time after each, then compares the route and whether
 * the news is on screen. `open` has to come first, since it mounts the page that sets `show`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews, views } from '@/config/routes/views';
import { closeScreensBelow, resetToScreen } from '@/features/session/signIn/screens';
import { goTo } from '@/hooks/navigation/goTo';
import { getCurrentRoute, navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';
import { addReasonToStay, interrupt, leadOn, Window } from '@/platform/window';

import { pages } from './pages';

const Stack = createNativeStackNavigator<RouteParameters>();
const Nothing = () => null;

interface Shown {
  loader?: boolean;
  news?: boolean;
  farewell?: boolean;
}
/**
 * Belongs to the form mounted last, so it is of use only after `open`.
 */
let show: (shown: Shown) => void;
const end = jest.fn();

/**
 * The page under test. Its state is one object in which a missing flag counts as false, so `{}`
 * ends the loader and closes both windows. The farewell window needs no content, because only its
 * `onLeave` is looked at.
 */
function Form() {
  const [{ loader = false, news = false, farewell = false }, setShown] = useState<Shown>({});
  useAwaitedAnswer(loader);
  useEffect(() => {
    show = setShown;
  }, []);
  return (
    <>
      <Window visible={news} isNews>
        <Text>news</Text>
      </Window>
      <Window visible={farewell} onLeave={end} />
    </>
  );
}

beforeAll(() => {
  jest.useFakeTimers();
});
// What still waits leads on then, and not in the next test.
afterEach(() => {
  jest.runAllTimers();
});

/**
 * Runs the timers that are due, and the promises between them, inside `act`, so that a delayed
 * navigation and its renders come before the comparison.
 */
const wait = () => act(async () => jest.advanceTimersByTimeAsync(5000));
/**
 * Replaces what the page shows instead of adding to it: `news` after `loader` ends the loader in
 * the same render that opens the news. `show` is read only when the step runs, since the table is
 * built before a page exists.
 */
const change = (shown: Shown) => async () => {
  act(() => show(shown));
  await wait();
};
const go = (name: string) => act(() => navigationRef.dispatch(goTo(name)));
const link = () => act(() => leadOn(() => navigateToScreen(views.myStores)));
const terms = () => act(() => interrupt(() => navigateToScreen(views.loginTermsAndCondition)));
const back = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const dialog = () => go(modalViews.notificationModalView);
/**
 * Closes the dialog and asks to lead on without a pause between the two, so the link comes while
 * the news below may only just be showing.
 */
const message = () => {
  act(() => navigationRef.goBack());
  link();
};
/** An order is on its way, and someone else signs in over its page. */
const nextUser = () => {
  // Released last, after the screens below are closed: whatever had waited for this reason would
  // then show itself by leading away from the welcome page.
  const endOrder = addReasonToStay(false);
  terms();
  go(views.welcome);
  act(closeScreensBelow);
  endOrder();
};
/**
 * The reset is not awaited here; the pause after the step gives it time to finish.
 */
const signOut = () => act(async () => void resetToScreen(views.welcome));

const loader = change({ loader: true });
const news = change({ news: true });
const nothing = change({});

async function open() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator {...pages}>
        <Stack.Screen name={views.myStores} component={Nothing} />
        <Stack.Screen name={views.welcome} component={Nothing} />
        <Stack.Screen name={views.loginTermsAndCondition} component={Nothing} />
        <Stack.Screen name={views.TransferPointsView} component={Form} />
        <Stack.Screen name={modalViews.notificationModalView} component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  go(views.TransferPointsView);
  await wait();
}

// `left` is the route at the end, and `seen` is given only where the news should still be open.
// For example, after loader and link the form stays, the news keeps it there once the loader ends,
// and only `nothing` lets the link reach `views.myStores`.
test.each<{ name: string; steps: (() => unknown)[]; seen?: string; left: string }>([
  { name: 'a link leads on at once', steps: [link], left: views.myStores },
  { name: 'also from news that were seen', steps: [news, link], left: views.myStores },
  { name: 'new terms do too', steps: [terms], left: views.loginTermsAndCondition },
  { name: 'but not from news', steps: [news, terms], seen: 'news', left: views.TransferPointsView },
  { name: 'before those are closed', steps: [news, terms, nothing], left: views.loginTermsAndCondition },
  { name: 'or a link has led away from them', steps: [news, terms, link], left: views.loginTermsAndCondition },
  { name: 'they lie over its page', steps: [loader, terms, link, nothing], left: views.loginTermsAndCondition },
  { name: 'a link waits for an answer', steps: [loader, link], left: views.TransferPointsView },
  { name: 'and for the news of it', steps: [loader, link, news], seen: 'news', left: views.TransferPointsView },
  { name: 'until those are closed', steps: [loader, link, news, nothing], left: views.myStores },
  { name: 'or until there are none', steps: [loader, link, nothing], left: views.myStores },
  {
    name: 'a message over news leads to them',
    steps: [dialog, news, message],
    seen: 'news',
    left: views.TransferPointsView,
  },
  { name: 'and then on', steps: [dialog, news, message, nothing], left: views.myStores },
  { name: '"back" does nothing while an answer is awaited', steps: [loader, back], left: views.TransferPointsView },
  { name: 'nor does it count later', steps: [loader, back, nothing], left: views.TransferPointsView },
  {
    name: 'a sign-out waits for nothing, and nothing leads on from it',
    steps: [loader, link, signOut],
    left: views.welcome,
  },
  { name: 'nothing leads the next user on either', steps: [nextUser], left: views.welcome },
])('$name', async ({ steps, seen, left }) => {
  await open();
  for (const step of steps) {
    await step();
    await wait();
  }
  expect(getCurrentRoute()).toBe(left);
  // Works both ways: a row without `seen` also fails when the news is still on screen.
  expect(screen.queryByText('news') !== null).toBe(seen === 'news');
});

test('a window that is to end something when the user leaves does so when its page is taken away, once', async () => {
  await open();
  await change({ farewell: true })();
  await nothing();
  // Closing the window while its page stays is not leaving, so `end` must not have run yet.
  expect(end).not.toHaveBeenCalled();
  await change({ farewell: true })();
  // This time the window is still open when the user goes elsewhere.
  go(views.myStores);
  await wait();
  expect(end).toHaveBeenCalledTimes(1);
});
