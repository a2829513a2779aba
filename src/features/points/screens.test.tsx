/*
 * Draws the transfer screen, the history and the club's card on a test store and drives them by
 * presses, typed text and the filter sheet's handlers. The back end is replaced at send:
 * answerCalls sets the replies and returns the mock, on which requests are counted. Where a first
 * load needs a reply, it is set before open, and it can be replaced later for the next request.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, Profiler } from 'react';

import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { views } from '@/config/routes/views';
import { updateCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import { updateAllStoresData } from '@/features/session/stores/stores';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';
import { shownTexts } from '@/testing/shownTexts';

import { ClubLoyaltyCard } from './components/ClubLoyaltyCard';
import { PointsBreakdownView } from './views/PointsBreakdownView';
import { TransferPointsView } from './views/TransferPointsView';

// Only send is replaced and the module's other exports stay real, so the code above it runs
// unchanged.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// Forty rows at the outset cover the 22 that the longest list here reaches, so a count of rows
// does not depend on the list's window.
jest.mock('@/components/atoms/FlatList', () => ({
  FlatList(props: object) {
    const { FlatList } = require('react-native');
    return <FlatList {...props} initialNumToRender={40} maintainVisibleContentPosition={undefined} />;
  },
}));
jest.mock('@/hooks/formats/useTranslate', () => {
  const { useTranslation } = require('@/translations/useTranslation');
  // Made once, outside the hook, so that each render gets the same object. A fresh translateTo
  // each time would make useRowOf build all rows anew, and the test that counts drawings would
  // fail.
  const texts = {
    ...useTranslation(),
    translateTo: (key: string) => key,
    Translate: require('@/testing/namedTexts').namedTexts({
      Transfer_points_transfer_confirmation_message: 'Move {points} from {fromStore} to {toStore}?',
      Profile_store_now_has_points: '{STORE} has {POINTS}',
    }),
  };
  return { useTranslate: () => texts };
});

/**
 * The names hold markup and an entity, so a missing escape would change the text that the tests
 * look for.
 */
const sender = { storeId: '1', name: 'Tom <b>&amp; Co', permissions: 'CE', points: 50 };
const receiver = { storeId: '2', name: 'A <i>corner', permissions: 'CE', points: 0 };
const third = { storeId: '3', name: 'Kiosk', permissions: 'CE', points: 5 };

async function open(Screen: ComponentType, allStores = [sender, receiver]) {
  setMarket('Spain');
  // The balance counts as already called, so useKnownBalance sends no request of its own.
  const store = createTestStore({
    user: { loginstatus: true, userRewardPoints: 50, userRewardPointsCalled: true },
    store: { currentStore: sender, allStores },
    productCart: shop,
  });
  const { wrapper, navigation } = inScreen(store);
  render(
    <InSafeArea>
      <Screen />
    </InSafeArea>,
    { wrapper },
  );
  // Lets the promises of a first load settle, so that the screen stands when open returns.
  await act(async () => {});
  return { store, route: () => navigation.getCurrentRoute()?.name };
}

const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
const type = (points: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId('transfer_points-input-field'), points));
/**
 * The ids run against these names: pressing the one with 'no' in it confirms the transfer, the
 * other one declines it.
 */
const [yes, no] = ['vw_clear_all_no_transfer', 'vw_clear_all_yes_transfer'];

test("the stores' names stay text in the question and in the result of a transfer", async () => {
  answerCalls({ 'points/transfer': [200, { success: true, fromAccountPoints: 30, toAccountPoints: 20 }] });
  await open(TransferPointsView);
  // The bar between texts lets the two result lines be checked as neighbours, sender first.
  const shown = () => shownTexts(screen.toJSON()).join('|');
  await type('20');
  await press('btn_transfer');
  expect(shown()).toContain('Move 20 from Tom <b>&amp; Co to A <i>corner?');
  await press(yes);
  expect(shown()).toContain('Tom <b>&amp; Co has 30|A <i>corner has 20');
});

// In the second case the reply holds null for the sender and nothing for the receiver, so both
// balances come from requests of their own. The number 30 and the text '20' give the same message
// as before.
test.each<[string, Parameters<typeof answerCalls>[0]]>([
  ['as texts', { 'points/transfer': [200, { success: true, fromAccountPoints: '30', toAccountPoints: '20' }] }],
  [
    'only when they are asked for',
    {
      'points/transfer': [200, { success: true, fromAccountPoints: null }],
      'points/1': [200, { points: 30 }],
      'points/2': [200, { points: '20' }],
    },
  ],
])('the balances after a transfer can come %s', async (_, answers) => {
  answerCalls(answers);
  await open(TransferPointsView);
  await type('20');
  await press('btn_transfer');
  await press(yes);
  expect(shownTexts(screen.toJSON()).join('|')).toContain('Tom <b>&amp; Co has 30|A <i>corner has 20');
});

test('points go to the confirmed store, only after a yes, and once', async () => {
  const backEnd = answerCalls({
    'points/transfer': [200, { success: true, fromAccountPoints: 30, toAccountPoints: 25 }],
  });
  // Keeps the bodies of transfers only, so that the reload of the balance afterwards does not
  // count.
  const sent = () => backEnd.mock.calls.flatMap(([{ url, data }]) => (url === 'points/transfer' ? data : []));
  const { route } = await open(TransferPointsView, [sender, receiver, third]);
  await type('20');
  // An amount is not enough: with more than one possible receiver, none is selected beforehand.
  expect(screen.getByTestId('btn_transfer')).toBeDisabled();
  await press('transfer_receiver');
  await press('store_selection_option_3');
  await press('btn_ConfirmStore');
  // Whoever looks again and closes the list keeps the choice.
  await press('transfer_receiver');
  await press('btn_filter_modal_close');
  expect(screen.getByTestId('txt_transfer_to')).toHaveTextContent(/Kiosk/);

  await press('btn_transfer');
  await press(no);
  expect(sent()).toEqual([]);
  await press('btn_transfer');
  const button = screen.getByTestId(yes);
  // Both presses fall into one act, so the second comes before the dialog is drawn closed, and
  // isSending has to stop it.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  // The amount travels as the text from the field, and the list of one entry proves that it went
  // out once.
  expect(sent()).toEqual([
    expect.objectContaining({
      fromAccountId: '1',
      toAccountId: '3',
      points: '20',
      identifier: 'spain::transferpoints',
    }),
  ]);
  await act(async () => fireEvent.press(screen.getByText('Transfer_confirmation_homepage_Button')));
  expect(route()).toBe(views.MainTab);
});

test('a transfer of points that another phone has spent says how many are left', async () => {
  // With 50 points on the device, 20 passes the first check. The back end refuses, the reload
  // brings 10, and the field then measures 20 against 10.
  answerCalls({ 'points/transfer': [200, { success: false }], 'GET points/1': [200, { points: 10 }] });
  await open(TransferPointsView);
  await type('20');
  await press('btn_transfer');
  await press(yes);
  expect(screen.getByTestId('txt_transfer_from')).toHaveTextContent(/ 10 /);
  expect(screen.getByTestId('vw_input_error_text')).toHaveTextContent('authentication.max_points_error');
  expect(screen.getByTestId('btn_transfer')).toBeDisabled();
});

describe('the history', () => {
  // The list's timer for drawing more rows would fire between two steps.
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // The first three entries are targets, the others activities. A length of 20 equals the query's
  // limit, so a further page may follow; a length of 2 ends the list.
  const answerPage = (first: number, length: number) => {
    const data = Array.from({ length }, (_, at) => ({
      id: first + at,
      type: at < 3 ? 'target' : 'activity',
      points: 1,
    }));
    return answerCalls({ 'activity/history/1': [200, { data, totalCount: length }] });
  };
  const rows = () => screen.getAllByTestId('vw_points_row');
  const sheet = () => screen.UNSAFE_getByType(MultiFilterBottomSheet).props;
  const call = (handler: string) => act(async () => void sheet()[handler]());
  const choose = (index: number, place: number) =>
    act(async () => {
      // index picks the filter group and place the option in it. Here group 0 is the order, 1 the
      // period and 3 the types. The props are read anew at each call, since an earlier choice may
      // have changed them.
      const { type, list } = sheet().filterArray[index];
      sheet().updateFilterArray({ index, type, item: list[place] });
    });

  test('sort and type ask for nothing, and a close after clear all and a tick lists everything again', async () => {
    const requests = answerPage(1, 20);
    await open(PointsBreakdownView);
    await choose(0, 1);
    await choose(3, 3);
    await call('onShowResult');
    expect(rows()).toHaveLength(3);

    await call('onClearAll');
    // This tick is never confirmed, so closing must drop it and leave the cleared filter, with all
    // 20 rows.
    await choose(3, 1);
    await call('onCloseFilterModal');
    expect(rows()).toHaveLength(20);
    // The one request is the first load; sorting and narrowing work on what it brought.
    expect(requests).toHaveBeenCalledTimes(1);
  });

  test('a search for entries of a type beyond the first page leaves the screen free', async () => {
    answerPage(1, 20);
    await open(PointsBreakdownView);
    const requests = answerCalls({ 'activity/history/1': 'silence' });
    // The first page holds no redemption, so the search goes on by itself and sends one request,
    // which stays unanswered.
    await choose(3, 2);
    await call('onShowResult');
    expect(requests).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('activity_indicator_gif')).toBeNull();
    expect(screen.getByTestId('activity_indicator')).toBeVisible();

    // The filter can be cleared while the search still waits, and the loaded rows come back
    // without a reply.
    await call('onClearAll');
    await call('onCloseFilterModal');
    expect(rows()).toHaveLength(20);
  });

  test('a type and a period that are chosen at once find what lies beyond the first page', async () => {
    answerPage(1, 20);
    await open(PointsBreakdownView);
    const requests = answerCalls({});
    const offsets = () => requests.mock.calls.map(([{ url }]) => Number(/offset=(\d+)/.exec(url)?.[1]));
    // The pages at 0 and 20 hold activities only. The one at 40 brings two redemptions and, being
    // shorter than 20, is the last.
    requests.mockImplementation(async ({ url, method }) => {
      const offset = Number(/offset=(\d+)/.exec(url)?.[1]);
      const type = offset === 40 ? 'redemption' : 'activity';
      const data = Array.from({ length: offset === 40 ? 2 : 20 }, (_, at) => ({ id: offset + at, type, points: 1 }));
      return { status: 200, data: { data, totalCount: data.length }, headers: {}, request: { url, method } };
    });
    // The new period replaces the query, so loading starts again at 0 before the type search moves
    // on to 20 and 40.
    await choose(1, 2);
    await choose(3, 2);
    await call('onShowResult');
    await act(async () => {});
    expect([rows().length, offsets()]).toEqual([2, [0, 20, 40]]);
  });

  test('a further page that failed can be asked for again below a few rows, which nobody can scroll', async () => {
    answerPage(1, 20);
    await open(PointsBreakdownView);
    await choose(3, 3);
    await call('onShowResult');
    answerCalls({ 'activity/history/1': [500, {}] });
    await act(async () => fireEvent(screen.getByTestId('points_history_list'), 'endReached'));
    expect(rows()).toHaveLength(3);

    // Entries 21 and 22 are both targets, so the ticked type takes the list from 3 rows to 5.
    answerPage(21, 2);
    await press('btn_next_page');
    expect(rows()).toHaveLength(5);
    expect(screen.queryByTestId('btn_next_page')).toBeNull();
  });

  test('a further page draws none of the rows that stand', async () => {
    answerPage(1, 20);
    await open(PointsBreakdownView);
    // A row that renders again gets new child elements, so comparing them by identity shows which
    // rows were drawn: only the two that were added.
    const drawings = () => rows().map(({ props }) => props.children);
    const before = new Set(drawings());
    answerPage(21, 2);
    await act(async () => fireEvent(screen.getByTestId('points_history_list'), 'endReached'));
    expect(drawings().filter(drawing => !before.has(drawing))).toHaveLength(2);
  });
});

test("neither the basket nor the store list draws the club's card again", async () => {
  const drawn = jest.fn();
  const { store } = await open(() => (
    <Profiler id="card" onRender={drawn}>
      <ClubLoyaltyCard totalRewardPoints={50} />
    </Profiler>
  ));
  // Drawings from mounting do not count, only those that the two actions below would cause.
  drawn.mockClear();
  await act(async () => {
    store.dispatch(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1 }));
    store.dispatch(updateAllStoresData([sender]));
  });
  expect(drawn).not.toHaveBeenCalled();
});
