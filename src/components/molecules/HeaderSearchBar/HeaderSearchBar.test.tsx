import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { HeaderSearchBar, type SearchBarProps } from './HeaderSearchBar';

const search = jest.fn();
const remember = jest.fn();
const clear = jest.fn();

function Search(props: Partial<SearchBarProps>) {
  const [text, setText] = useState('');
  const [isInUse, setIsInUse] = useState(false);
  return (
    <HeaderSearchBar
      inputVal={text}
      setInputVal={setText}
      clicked={isInUse}
      setClicked={setIsInUse}
      getSearchedProductsList={search}
      searchedProducts={nothing}
      searchText=""
      currentLanguageCode="pl_PL"
      addToRecentSearches={remember}
      clearSearchedListAndRecentSearchInputText={clear}
      {...props}
    />
  );
}

const nothing: unknown[] = [];
const field = () => screen.getByTestId('textInput_search_header');
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  { isStoreSearch: false, call: ['cola', 'pl_PL'], remembered: [['cola']] },
  { isStoreSearch: true, call: ['cola'], remembered: [] },
])('a pause in typing starts one search (for stores: $isStoreSearch)', ({ isStoreSearch, call, remembered }) => {
  render(<Search isStoreSearch={isStoreSearch} />);
  for (const text of ['c', 'co', 'cola']) {
    fireEvent.changeText(field(), text);
    wait(99);
  }
  expect(search).not.toHaveBeenCalled();
  wait(1);
  expect(search.mock.calls).toEqual([call]);
  fireEvent(field(), 'blur');
  expect(remember.mock.calls).toEqual(remembered);
});

test('what arrives meanwhile replaces a search that waits', () => {
  const { rerender } = render(<Search />);
  fireEvent.changeText(field(), 'cola');
  rerender(<Search searchedProducts={['water']} />);
  wait(200);
  expect(search).not.toHaveBeenCalled();
});

test('a recent term fills the field, and the cross empties it', () => {
  const { rerender } = render(<Search />);
  rerender(<Search recentSearchText="cola" />);
  expect(field()).toHaveProp('value', 'cola');
  fireEvent.press(screen.getByTestId('btn_clear_text_search_header'));
  expect(field()).toHaveProp('value', '');
  expect(clear).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('btn_clear_text_search_header')).toBeNull();
});

test('the last phrase is remembered when the user leaves', () => {
  const { rerender } = render(<Search searchText="cola" isBackPressed={false} />);
  remember.mockClear();
  rerender(<Search searchText="cola" isBackPressed />);
  expect(remember.mock.calls).toEqual([['cola']]);
});
