/*
 * Tests the notification list, its filter sheet, the search and the bell on a test store, with
 * fake timers and a mocked send. withStored fills the store and supplies the wrapper that the
 * tests render in. The filter test plays steps on the sheet and reads the hook's latest result
 * from a shared variable; the others read the rendered hook, the store or the screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { notificationsLoaded } from '@/state/global/actions';
import { getGroupedNotificationData } from '@/state/notifications/notificationGroups';
import type { NotificationData } from '@/state/notifications/types';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { NotificationBellIcon } from './components/NotificationBellIcon';
import { useNotificationList } from './hooks/useNotificationList';
import { useSearchNotification } from './hooks/useSearchNotification';

// Jest hoists this above the imports, so the hooks load with the mock in place. requireActual
// keeps the module's other exports as they are.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const address = '/notification/sentMessages';
/**
 * The id is also the day of the month, so it must stay between 1 and 9, and a higher id is a newer
 * note: note(3) is dated 2025-03-03.
 */
const note = (id: number, isUnread?: boolean): NotificationData => ({
  id,
  type: 'PUSH',
  title: '',
  date: `2025-03-0${id}`,
  isUnread,
});
/**
 * One unread, one read and one without the mark, which the unread filter must leave out like the
 * read one.
 */
const three = [note(1, true), note(2, false), note(3)];
/**
 * Moves the fake clock inside act, so that updates set off by timers and promises are rendered
 * before the test goes on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  setMarket('Colombia');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

function withStored(notifications: NotificationData[]) {
  // Each key serves as its own English text.
  const keys = ['Notification_State_Unread', 'NotificationScreen_SortBy_OldestToNewest'];
  const store = createTestStore({
    global: { currentLanguage: 'en', translation: Object.fromEntries(keys.map(key => [key, { en: key }])) },
  });
  // Groups the notes and dispatches them as loaded. Tests call it again later to play a reload
  // with other contents.
  const keep = (list: NotificationData[]) => store.dispatch(notificationsLoaded(getGroupedNotificationData(list)));
  keep(notifications);
  const Providers = appProviders(store);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <InSafeArea>
        <NavigationContainer>{children}</NavigationContainer>
      </InSafeArea>
    </Providers>
  );
  return { store, keep, wrapper };
}

/**
 * Written at each render of Centre, so that steps and expectations use the newest handlers and
 * values; a copy taken before a step would be stale.
 */
let list: ReturnType<typeof useNotificationList> | undefined;

function Centre() {
  list = useNotificationList();
  return <MultiFilterBottomSheet {...list.sheet} showButtonTitle="show" clearButtonTitle="clear" />;
}

// Each row plays its steps in order. The ids are in the expected order of the list, and chosen
// holds the selected index of the sort group and then of the state group. Closing without showing
// drops the edit: 'open unread close' ends at [0, 0] with all three notes, newest first. In the
// last row the filter outlives the reload: note 1 is read by then, so only note 4 is left.
test.each([
  { steps: 'open unread close', ids: [3, 2, 1], badge: false, chosen: [0, 0] },
  { steps: 'open unread show', ids: [1], badge: true, chosen: [0, 2] },
  { steps: 'open oldest show', ids: [1, 2, 3], badge: false, chosen: [1, 0] },
  { steps: 'open unread show open clear close', ids: [1], badge: true, chosen: [0, 2] },
  { steps: 'open unread show open clear show', ids: [3, 2, 1], badge: false, chosen: [0, 0] },
  { steps: 'open unread show reload', ids: [4], badge: true, chosen: [0, 2] },
])('$steps lists $ids', async ({ steps, ids, badge, chosen }) => {
  const { keep, wrapper } = withStored(three);
  render(<Centre />, { wrapper });
  // Places run through the radio buttons of both groups: 1 is the second sort option and 4 the
  // third state. The query waits until the step runs, so it sees the screen of that moment.
  const choose = (place: number) => () =>
    fireEvent.press(screen.getAllByTestId(/^product_summary_radio_button/).at(place) ?? screen.root);
  const actions: Record<string, () => unknown> = {
    open: () => list?.onShowFilterModal(),
    oldest: choose(1),
    unread: choose(4),
    show: () => fireEvent.press(screen.getByText('show')),
    clear: () => fireEvent.press(screen.getByText('clear')),
    close: () => list?.sheet.onCloseFilterModal(),
    reload: () => keep([note(1, false), note(4, true)]),
  };
  // Each step gets 600 ms of fake time to settle, since the next one acts on what it left on the
  // screen.
  for (const step of steps.split(' ')) {
    await act(async () => actions[step]?.());
    await pass(600);
  }

  expect(list?.days.flatMap(({ data }) => data.map(({ id }) => id))).toEqual(ids);
  expect([list?.totalNotificationCount, list?.showBadgeCount]).toEqual([ids.length, badge]);
  expect(list?.sheet.filterArray.map(({ selected }) => selected)).toEqual(chosen);
});

// Search results must follow the store: the note turns from unread to read without a new search.
// 'off' finds 'Offer' in spite of the capital, and note 2 with its empty title stays out.
test('what a search found shows that it has been read since', async () => {
  const titled = (isUnread: boolean) => [{ ...note(1, isUnread), title: 'Offer' }, note(2, true)];
  const { keep, wrapper } = withStored(titled(true));
  const { result } = renderHook(useSearchNotification, { wrapper });
  const found = () =>
    result.current.searchedNotifications.flatMap(({ data }) => data.map(({ id, isUnread }) => [id, isUnread]));
  await act(async () => result.current.getSearchedNotificationList('off'));
  expect(found()).toEqual([[1, true]]);
  await act(async () => keep(titled(false)));
  expect(found()).toEqual([[1, false]]);
});

// A pull that fails must leave the stored notes in place. It costs one call when there are notes,
// and an empty store is expected to bring a second one.
test.each([
  { stored: [], loads: 2 },
  { stored: three, loads: 1 },
])('failing loads keep the $stored.length cards and end both indicators', async ({ stored, loads }) => {
  const calls = answerCalls({ [address]: [500] });
  const { store, wrapper } = withStored(stored);
  const { result } = renderHook(useNotificationList, { wrapper });
  await act(result.current.handlePullToRefresh);

  expect(calls).toHaveBeenCalledTimes(loads);
  expect(result.current).toMatchObject({ totalNotificationCount: stored.length, fetchNotification: false });
  expect(store.getState().global.loading).toBe(false);
});

// The loads are the calls counted after mounting, after ten and twenty minutes, and ten minutes
// after unmounting: 1, 2, 3 and still 3, so the polling must end with the component. The 100
// unread notes in the answer show as 99+. Without callApi nothing is fetched, and the one unread
// note in the store gives 1.
test.each([
  { callApi: true, loads: [1, 2, 3, 3], count: '99+' },
  { callApi: false, loads: [0, 0, 0, 0], count: '1' },
])('the bell with callApi $callApi loads $loads', async ({ callApi, loads, count }) => {
  const calls = answerCalls({ [address]: [200, { notification: Array.from({ length: 100 }, () => note(1, true)) }] });
  render(<NotificationBellIcon callApi={callApi} />, withStored(three));
  const seen: number[] = [];
  for (const wait of [0, 600_000, 600_000]) {
    await pass(wait);
    seen.push(calls.mock.calls.length);
  }
  expect(screen.getByText(count)).toBeOnTheScreen();
  screen.unmount();
  await pass(600_000);
  expect([...seen, calls.mock.calls.length]).toEqual(loads);
});
