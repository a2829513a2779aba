import { fireEvent, render, screen } from '@testing-library/react-native';

import { useGlobal } from '@/hooks/useGlobal';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { RecentSearch } from './RecentSearch';

const calls: unknown[][] = [];

function Screen({ terms, language }: { terms?: string[]; language?: string }) {
  return (
    <RecentSearch
      recentSearchResult={terms}
      currentLanguageCode={language}
      getRecentSearchedText={term => calls.push(['taken', term])}
      getSearchedProductsList={(...search) => calls.push(search)}
      clearRecentSearchResult={() => {}}
      UseMemoFlatListRenderItem={useGlobal().UseMemoFlatListRenderItem}
    />
  );
}

test('a tap takes the term and searches it with what the screen has by then', () => {
  render(<Screen terms={['iced tea']} language="en" />, { wrapper: appProviders(createTestStore()) });
  screen.rerender(<Screen terms={['iced tea']} language="ro" />);
  fireEvent.press(screen.getByTestId('recent_search_item_iced tea'));
  expect(calls).toEqual([
    ['taken', 'iced tea'],
    ['iced tea', 'ro'],
  ]);

  screen.rerender(<Screen terms={[]} />);
  expect(screen.queryByTestId('vw_list_header_component')).toBeNull();
});
