/*
 * Checks which windows of a page are still shown after the user has moved between tabs, pages and
 * dialogs. Home holds four windows with different settings and hands its state setter out through
 * the module variable ask, so a step can open a window even while another tab is in front. Every
 * row renders a root stack with the tabs inside, runs its steps in order on fake timers and
 * compares the texts left in the tree with one expected string. Home must mount before the first
 * step, because its effect is what assigns ask.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews, stackViews, views } from '@/config/routes/views';
import { goTo } from '@/hooks/navigation/goTo';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { Window, WindowsElsewhere } from '@/platform/window';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { pages, tabPages } from './pages';

// Jest lifts this call above the imports, so the navigators already get the replacement when they
// load. The factory has to use require, since the imported bindings are not ready at that point.
jest.mock('react-freeze', () => require('@/platform/screens/Freeze'));

const Stack = createNativeStackNavigator<RouteParameters>();
const Tabs = createBottomTabNavigator();

type Kind = 'question' | 'form' | 'loader' | 'news';
let ask: (kind: Kind, isAsked?: boolean) => void;

function Home() {
  const [asked, setAsked] = useState<Partial<Record<Kind, boolean>>>({});
  const { RedirectToView } = useNavigate();
  // Merges into the earlier flags, so asking for news after a form leaves both true, and a later
  // call with false clears just its own kind.
  useEffect(() => {
    ask = (kind, isAsked = true) => setAsked(all => ({ ...all, [kind]: isAsked }));
  }, []);

  return (
    <>
      <Window
        visible={!!asked.question}
        onRequestClose={() => {
          // Should leaving the page run this handler to its end, views.faq would land among the
          // root routes, and the last expectation would fail in rows without anotherPage.
          ask('question', false);
          RedirectToView(views.faq);
        }}
      >
        <Text>question</Text>
      </Window>
      <Window visible={!!asked.form} onLeave={null}>
        <Text>form</Text>
      </Window>
      <Window visible={!!asked.loader} isCover>
        <Text>loader</Text>
      </Window>
      <Window visible={!!asked.news} isNews onRequestClose={() => ask('news', false)}>
        <Text>news</Text>
      </Window>
    </>
  );
}

const Nothing = () => null;

const MainTabs = () => (
  <Tabs.Navigator {...tabPages} screenOptions={{ headerShown: false, freezeOnBlur: true }}>
    <Tabs.Screen name={stackViews.homeTab} component={Home} />
    <Tabs.Screen name={stackViews.basketTab} component={Nothing} />
  </Tabs.Navigator>
);

/**
 * Returns the step instead of running it, so that the rows below can list it as data.
 */
const open = (name: string) => async () => {
  act(() => navigationRef.dispatch(goTo(name)));
  await wait();
};
const wait = () => act(async () => jest.advanceTimersByTimeAsync(5000));
/**
 * Hidden elements count too: a window that is merely out of sight but still rendered would show up
 * here. The order is that of this list, not of opening, and no window gives ''.
 */
const seen = () =>
  ['question', 'form', 'loader', 'news']
    .filter(text => screen.queryByText(text, { includeHiddenElements: true }))
    .join(' ');

beforeAll(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.runAllTimers();
  globalThis.actsAsIPhone = undefined;
});

const home = open(stackViews.homeTab);
const basket = open(stackViews.basketTab);
/**
 * The last expectation looks for this very function in the steps, so rows must use this constant
 * and not a fresh open(views.faq).
 */
const anotherPage = open(views.faq);
const dialog = open(modalViews.loginPointsModalPopup);
const back = async () => {
  act(() => navigationRef.goBack());
  await wait();
};

describe.each(['Android', 'iPhone'])('an %s', phone => {
  // Names read on from the row above. In ['question', dialog, back] the dialog covers the tabs,
  // the question leaves the tree, and going back brings it up again, so left is 'question'.
  test.each<{ name: string; steps: (Kind | (() => Promise<void>))[]; left: string }>([
    { name: 'a question goes with its tab', steps: ['question', basket], left: '' },
    { name: 'and is gone at the next visit', steps: ['question', basket, home], left: '' },
    { name: 'a form goes with its tab', steps: ['form', basket], left: '' },
    { name: 'and comes back', steps: ['form', basket, home], left: 'form' },
    { name: 'a form goes with a page that another one covers', steps: ['form', anotherPage], left: '' },
    { name: 'under a dialog a loader stays', steps: ['loader', dialog], left: 'loader' },
    { name: 'and a question waits', steps: ['question', dialog], left: '' },
    { name: 'for its end', steps: ['question', dialog, back], left: 'question' },
    { name: 'what a left page asks never shows', steps: [basket, 'question', home], left: '' },
    { name: 'a left page asks for what it still needs', steps: [basket, 'loader', home], left: 'loader' },
    { name: 'news find the user elsewhere', steps: [basket, 'news'], left: 'news' },
    { name: 'and do not follow who has seen them', steps: ['news', anotherPage], left: '' },
    { name: 'news that come under a dialog are still to be seen', steps: [dialog, 'news', anotherPage], left: 'news' },
    { name: 'unless they stood before it', steps: ['news', dialog, anotherPage], left: '' },
  ])('$name', async ({ steps, left }) => {
    globalThis.actsAsIPhone = phone === 'iPhone' || undefined;
    render(
      <>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator {...pages}>
            <Stack.Screen name={views.MainTab} component={MainTabs} />
            <Stack.Screen name={views.faq} component={Nothing} />
            <Stack.Screen name={modalViews.loginPointsModalPopup} component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
        <WindowsElsewhere />
      </>,
      { wrapper: appProviders(createTestStore({})) },
    );
    for (const step of steps) {
      if (typeof step === 'function') await step();
      else act(() => ask(step));
      await wait();
    }
    expect(seen()).toBe(left);
    // A question that closes with its page takes nobody to where its answer leads.
    expect(navigationRef.getRootState()?.routes.some(({ name }) => name === views.faq)).toBe(
      steps.includes(anotherPage),
    );
  });
});
