/*
 * Renders the drawer together with the real useStoreSearch, so that typing in the search box
 * really filters the rows. The choice itself is mocked, and its calls show which stores could be
 * pressed and in what order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { useStoreSearch } from '@/features/stores/hooks/useStoreSearch';
import { testStore } from '@/features/stores/testStores';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { StoreSelectorDrawer } from './StoreSelectorDrawer';

// It draws only the rows that fit a measured window, which a test has none of.
jest.mock('@/components/atoms/FlatList', () => ({ FlatList: jest.requireActual('react-native').FlatList }));

/**
 * Store 1 only orders and stands first here, so the expected order can't come about by chance.
 */
const stores = [testStore('1', { permissions: 'DO' }), testStore('2', { points: 1250.7 }), testStore('3')];
const choose = jest.fn();

/**
 * A component of its own, because the search state comes from a hook. Nothing is ever selected, so
 * each press is a fresh choice.
 */
function Drawer({ isStorePointerDrawer }: { isStorePointerDrawer: boolean }) {
  const { search } = useStoreSearch(stores);
  const { Translate } = useTranslate();
  return (
    <StoreSelectorDrawer
      {...search}
      storeList={stores}
      showDrawer
      isRenderSearchBox
      isStorePointerDrawer={isStorePointerDrawer}
      getSelectedStore={() => false}
      handleSelectedStore={choose}
      handleConfirmStore={jest.fn()}
      translate={Translate}
    />
  );
}

/**
 * Finds the radio buttons only. A store that can't receive points has none and isn't counted.
 */
const options = () => screen.queryAllByTestId(/^store_selection_option_/);

test.each([
  { isStorePointerDrawer: false, chosen: ['2', '3', '1'] },
  { isStorePointerDrawer: true, chosen: ['2', '3'] },
])('stores that only order come last (for points: $isStorePointerDrawer)', ({ isStorePointerDrawer, chosen }) => {
  // The mock is shared by the cases, so calls of an earlier one have to go first.
  choose.mockClear();
  render(<Drawer isStorePointerDrawer={isStorePointerDrawer} />, { wrapper: appProviders(createTestStore()) });
  for (const option of options()) fireEvent.press(option);
  // The calls come in the order of the rows: 1, 2, 3 went in, and 2, 3, 1 is shown. In the drawer
  // for points, store 1 can't be pressed at all.
  expect(choose.mock.calls.flat()).toEqual(chosen);
  // The 1250.7 points of store 2 appear only in the drawer for points.
  expect(screen.queryAllByText(/1,250/)).toHaveLength(isStorePointerDrawer ? 1 : 0);

  // A tap on its name chooses a store too.
  fireEvent.press(screen.getByTestId('2'));
  expect(choose).toHaveBeenLastCalledWith('2');
  expect(choose).toHaveBeenCalledTimes(chosen.length + 1);
});

test('without a match the list and its button give way until the search is emptied', async () => {
  render(<Drawer isStorePointerDrawer={false} />, { wrapper: appProviders(createTestStore()) });
  // Waits for the footer or the empty message before counting, as the result needn't be there
  // right after the typing.
  const search = async (text: string, shown: number) => {
    fireEvent.changeText(screen.getByTestId('textInput_search_header'), text);
    await screen.findByTestId(
      shown ? 'vw_store_drawer_search_selector_footer' : 'vw_store_search_selector_emptyContainer',
    );
    expect(options()).toHaveLength(shown);
  };
  await search('nowhere', 0);
  await search('', 3);
});
