/*
 * Runs the sheet together with `useMultiFilter` and the filter header, as a list screen would, and
 * checks the two states involved: what the sheet shows now and what the list was last given.
 * `List` wires them up and leaves its latest values in `filter` and `listed`, which the tests
 * read. Presses go by test id, and the groups have fixed positions: 0 sort, 1 calendar, 2
 * switches, 3 check boxes.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { FilterHeader } from '@/components/organisms/FilterHeader';
import { type MultiFilterOptions, type MultiFilterState, useMultiFilter } from '@/hooks/multiFilter/useMultiFilter';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { MultiFilterBottomSheet } from './MultiFilterBottomSheet';

const english = {
  Sorted_by: 'Sorted',
  YourRewardsView_newest_to_oldest: 'Newest',
  YourRewardsView_oldest_to_newest: 'Oldest',
  current_month: 'This month',
};
const polish = { language: 'pl', languageCode: 'pl_PL', siteId: 0, displayName: '', displaySubName: '' };
/**
 * Ids are positions, so `entries('Cash', 'Gift')` gives Cash 0 and Gift 1, matching
 * `checkbox_btn_0` and `checkbox_btn_1`.
 */
const entries = (...titles: string[]) => titles.map((title, id) => ({ id, title, chipCloseIcon: true }));

/**
 * Replaced on every render of `List`, so it has to be read afresh after an `act`.
 */
let filter: MultiFilterState;
/** What the list was last shown by: the sort position and the ticked titles. */
let listed: unknown[];

function List({ types = ['Cash', 'Gift'], ...options }: Partial<MultiFilterOptions> & { types?: string[] }) {
  filter = useMultiFilter({
    translate: english,
    checkBoxList: entries(...types),
    isDynamicCheckBoxList: true,
    // Skips the calendar and the switches; Oldest with Cash ticked is recorded as [1, 'Cash'].
    listBy: ([sort, , , kinds]) => {
      listed = [sort?.selected, ...(kinds?.list ?? []).flatMap(kind => (kind.isSelected ? kind.title : []))];
    },
    ...options,
  });
  return (
    <>
      <FilterHeader
        resultCounts={7}
        translate={{}}
        badgeCount={filter.badgeCount}
        onFilterButtonClick={filter.onShowFilterModal}
      />
      <MultiFilterBottomSheet {...filter.sheet} clearButtonTitle="Clear" />
    </>
  );
}

/**
 * Returns the store with the sheet already open, so that a test can dispatch to it later.
 */
function open(props: Parameters<typeof List>[0] = {}) {
  const store = createTestStore({ global: { currentLanguage: 'en' } });
  render(<List {...props} />, { wrapper: appProviders(store) });
  press('show_filter_button');
  return store;
}

function press(...ids: string[]) {
  for (const id of ids) fireEvent.press(screen.getByTestId(id));
}
const results = 'filterBottomSheet_Footer';
const close = 'btn_filter_modal_close';
const chipRow = () => within(screen.getByTestId('vw_filterTagInline'));
/**
 * The texts of the chips in the order drawn, read only from the chip row, since the groups can
 * show the same words.
 */
const chips = () =>
  chipRow()
    .queryAllByTestId('txt_value')
    .map(text => text.props.children);
const badge = () => screen.getByTestId('vw_rewards_FilterSort_container');

beforeEach(() => setMarket('Poland'));

test('a close drops what was changed since the results', () => {
  open();
  expect(screen.getByTestId(results)).toBeDisabled();
  // The switches are off unless a test enables them, yet they keep position 2, which is why the
  // check boxes are `accordion_3`.
  expect(screen.queryByTestId('accordion_2')).toBeNull();
  // Sorts by Oldest, ticks Cash and shows the results. The badge then counts both changes: 2.
  press('accordion_0', 'product_summary_radio_button2', 'accordion_3', 'checkbox_btn_0', results);
  expect(listed).toEqual([1, 'Cash']);
  expect(badge()).toHaveTextContent('2');

  press('show_filter_button');
  expect(screen.getByTestId(results)).toBeDisabled();
  press('accordion_3', 'checkbox_btn_1');
  fireEvent.press(chipRow().getByText('Cash'));
  // The tap on the sort chip changes nothing: Oldest is still there below, while the tap on Cash
  // removed it.
  fireEvent.press(chipRow().getByText('Oldest'));
  expect(chips()).toEqual(['Oldest', 'Gift']);
  // Closing without showing the results drops Gift and brings Cash back.
  press(close, 'show_filter_button');
  expect(chips()).toEqual(['Oldest', 'Cash']);
  expect(listed).toEqual([1, 'Cash']);
});

// Clearing takes effect without the results button: even after a later tick, closing returns to
// the cleared state, so `listed` is [0], the first sort option and no titles.
test.each([[[]], [['accordion_3', 'checkbox_btn_1']]])('clear, %j and close leave the list unfiltered', changes => {
  open();
  press('accordion_3', 'checkbox_btn_0', results, 'show_filter_button');
  fireEvent.press(screen.getByText('Clear'));
  expect(screen.getByTestId(results)).toBeDisabled();
  press(...changes, close);
  expect(listed).toEqual([0]);
  expect(badge()).toHaveTextContent('');
});

test('a close brings back neither the old language nor the list from before its entries arrived', () => {
  const store = open({ types: [] });
  press('accordion_0', 'product_summary_radio_button2');
  // The entries arrive while the sheet is open, with one label already translated. The close must
  // undo the sort change but keep both of these.
  screen.rerender(<List translate={{ ...english, YourRewardsView_newest_to_oldest: 'Najnowsze' }} />);
  act(() => void store.dispatch(setCurrentLanguageAction(polish)));
  press(close, 'show_filter_button', 'accordion_3', 'checkbox_btn_1');
  expect(chips()).toEqual(['Najnowsze', 'Gift']);

  // The tick follows the id and not the title: id 1 was Gift and is now Prezent.
  screen.rerender(<List types={['Gotówka', 'Prezent', 'Bon']} />);
  expect(chips()).toEqual(['Najnowsze', 'Prezent']);
});

test("a screen's preset and switches are what clearing returns to", () => {
  // The preset 0 selects This month. The test removes its chip and turns the switch, and Clear
  // must then restore the preset and leave the switch off.
  open({ calendar: { selected: 0 }, switchComp: { enabled: true, list: entries('Stock') } });
  fireEvent.press(chipRow().getByText('This month'));
  press('accordion_2', 'vw_Stock_switch_btn_off');
  expect(screen.getByTestId('vw_Stock_switch_btn_on')).toBeTruthy();
  // Its words turn it too: off, and on again.
  press('notification_setting_title');
  expect(screen.getByTestId('vw_Stock_switch_btn_off')).toBeTruthy();
  press('notification_setting_title');
  expect(chips()).toEqual(['Newest']);
  fireEvent.press(screen.getByText('Clear'));
  press('accordion_2');
  expect(screen.getByTestId('vw_Stock_switch_btn_off')).toBeTruthy();
  expect(chips()).toEqual(['Newest', 'This month']);
});

// The same range gives a chip with day, month and year in Poland, but none in Chile or Mexico.
test.each([
  ['Poland', ['Newest', '03/03/2025-10/03/2025']],
  ['Chile', ['Newest']],
  ['Mexico', ['Newest']],
] as const)('the chips of a custom range in %s', (market, shown) => {
  setMarket(market);
  open();
  const range = { startDate: '2025-03-03', endDate: '2025-03-10', period: { '2025-03-03': {} } };
  // Hands the range straight to the hook at position 1, without going through the calendar on
  // screen.
  act(() => filter.onUpdateFilterArray({ index: 1, type: 'calendar', ...range }));
  expect(chips()).toEqual(shown);
});

test('check boxes that are the only group stand open without a header', () => {
  open();
  // Dropping the first three groups moves the check boxes to position 0, so `accordion_0` is the
  // header that must be missing.
  act(() => filter.setFilterArray(filter.filterArray.slice(3)));
  expect(screen.queryByTestId('accordion_0')).toBeNull();
  expect(screen.getByTestId('checkbox_btn_0')).toBeTruthy();
});
