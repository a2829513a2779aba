/*
 * Checks the list through what it renders: when rows and footer appear, which stores can be
 * pressed and how the circles get their colours. Screen plays the owner and keeps the shown stores
 * in state, which the list fills through its effect after the first render. Each test goes through
 * open, which adds the providers and English texts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CountrySiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { testStore } from '@/features/stores/testStores';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { mapValues } from '@/utils/values';

import { StoreList } from './StoreList';

/**
 * Made once for the whole file, so their calls add up across tests unless something clears them.
 * Only the test about papers presses anything.
 */
const choose = jest.fn();
const ask = jest.fn();

/**
 * The props are spread last, so a test can replace any of the stubs as well as add flags.
 */
function Screen(props: Partial<ComponentProps<typeof StoreList>> & { stores: Store[] }) {
  const { Translate } = useTranslate();
  const [storeData, setStoreData] = useState<readonly Store[]>([]);
  return (
    <StoreList
      storeData={storeData}
      handleStoreList={setStoreData}
      handleSelectedStore={choose}
      handleSeeAllStores={jest.fn()}
      setShowJiraStatusConfirmationModal={jest.fn()}
      closeJiraStatusConfirmationModal={jest.fn()}
      setJiraLink={ask}
      showStoreConfirmationModal={jest.fn()}
      closeNewStoreConfirmationModal={jest.fn()}
      onCallButtonClick={jest.fn()}
      sideId={CountrySiteId.Russia}
      translate={Translate}
      {...props}
    />
  );
}

/**
 * StoreHeaderView draws no button without a link text, so hasFooter relies on the footer's text
 * not being empty.
 */
const texts = {
  store_not_verified_label: 'Not verified',
  check_status_label: 'Check',
  'myprofile.add_new_store': 'Add',
};

/**
 * Each text is wrapped under the language that the test store has as its current one, so 'Check'
 * becomes { en: 'Check' }.
 */
function open(props: ComponentProps<typeof Screen>) {
  const translation = mapValues(texts, text => ({ en: text }));
  render(<Screen {...props} />, {
    wrapper: appProviders(createTestStore({ global: { currentLanguage: 'en', translation } })),
  });
}

const rows = () => screen.queryAllByTestId(/^sl_list_item_/).length;
/**
 * The list's header uses a button with the same id, but only with showSeeAll. The tests leave that
 * unset, so a match means the footer.
 */
const hasFooter = () => !!screen.queryByTestId('vw_btn_store_header_view');

// A single store shows only in a search, and a search keeps the footer even when it found nothing.
// The addStoreFeature case loses the footer but keeps its rows.
test.each([
  { count: 1, props: {}, shown: 0, footer: false },
  { count: 2, props: {}, shown: 2, footer: true },
  { count: 2, props: { addStoreFeature: true }, shown: 2, footer: false },
  { count: 1, props: { searchStore: true }, shown: 1, footer: true },
  { count: 0, props: { searchStore: true }, shown: 0, footer: true },
])('$count stores with $props', ({ count, props, shown, footer }) => {
  open({ stores: [testStore('1'), testStore('2')].slice(0, count), ...props });
  expect([rows(), hasFooter()]).toEqual([shown, footer]);
});

test('where papers are checked, only a store that has passed can be chosen', () => {
  const stores = [
    testStore('1', { enrolledJiraStatus: 'Done' }),
    testStore('2', { enrolledJiraStatus: 'Cancel', issueLink: 'https://ticket.test' }),
  ];
  // The store that failed is pressed first and must leave no call behind, so choose ends up with
  // '1' alone. Its banner still works and passes on the issue link.
  open({ stores, isShowJiraValidationWarning: true });
  fireEvent.press(screen.getByTestId('sl_list_item_2'));
  fireEvent.press(screen.getByTestId('sl_list_item_1'));
  expect(choose.mock.calls).toEqual([['1']]);
  fireEvent.press(screen.getByTestId('vw_btn_banner_discount_learn_more_button'));
  expect(ask.mock.calls).toEqual([['https://ticket.test']]);
});

test('stores without a picture take the colours in turn', () => {
  const stores = ['1', '2', '3', '4'].map(id =>
    testStore(id, id === '2' ? { image: 'https://pictures.test/2.png' } : {}),
  );
  // There are fewer colours than circles to fill, so the fourth store has to start again at the
  // first colour. The second has a picture and must not use up a turn.
  open({ stores, showCircularView: true, circleColors: ['#111111', '#222222'] });
  const colours = stores.map(
    // The arrow comes after the circle.
    ({ storeId }) =>
      StyleSheet.flatten(screen.getAllByTestId(`vw_dalvero_id${storeId}`)[0]?.props.style).backgroundColor,
  );
  expect(colours).toEqual(['#111111', undefined, '#222222', '#111111']);
});
