/*
 * Tests the search bar inside a small owner that holds the typed text, the look and the taken term
 * in state, as the bar expects. Its callbacks for searching, remembering and clearing are mocks
 * whose calls are checked, and fake timers stand in for the pause after typing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { HeaderSearchBar, type SearchBarProps } from './HeaderSearchBar';

const search = jest.fn();
const remember = jest.fn();
const clear = jest.fn();

/**
 * Set whenever `Search` renders, so a test can use it only after `render`. It changes the owner's
 * term from outside, and `act` lets the effects finish before it returns.
 */
let take: (term: string) => void;

function Search(props: Partial<Pick<SearchBarProps, 'isStoreSearch' | 'searchText'>>) {
  const [taken, setTaken] = useState('');
  take = term => act(() => setTaken(term));
  const [text, setText] = useState('');
  const [isInUse, setIsInUse] = useState(false);
  return (
    <HeaderSearchBar
      inputVal={text}
      setInputVal={setText}
      clicked={isInUse}
      setClicked={setIsInUse}
      getSearchedProductsList={search}
      recentSearchText={taken}
      getRecentSearchedText={setTaken}
      searchText=""
      currentLanguageCode="pl_PL"
      addToRecentSearches={remember}
      clearSearchedListAndRecentSearchInputText={clear}
      {...props}
    />
  );
}

const cross = () => screen.queryByTestId('btn_clear_text_search_header');
const field = () => screen.getByTestId('textInput_search_header');
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

// The fake timers must be in place before a test renders, or the bar's wait would run on the real
// clock. The mocks are shared, so their calls are cleared too.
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
  // Each change starts the wait of 100 ms again. Three changes, each followed by 99 ms, make 297
  // ms without a search, and one more millisecond completes the last wait.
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

// Only a taken term or leaving cancels a waiting search. A new `searchText` must not, or late
// results for "co" would swallow the search for "cola".
test.each([
  { event: 'the results of an earlier text', happen: () => screen.rerender(<Search searchText="co" />), searches: 1 },
  { event: 'a taken term', happen: () => take('water'), searches: 0 },
  { event: 'leaving', happen: () => screen.unmount(), searches: 0 },
])('after $event, $searches searches of the waiting text run', ({ happen, searches }) => {
  render(<Search />);
  fireEvent.changeText(field(), 'cola');
  happen();
  wait(200);
  expect(search).toHaveBeenCalledTimes(searches);
});

test('a term can be typed on, deleted and taken again', () => {
  render(<Search />);
  take('cola');
  // Typing over a taken term makes the owner set it back to the empty string. That change must not
  // hide the cross, because the field still holds text.
  fireEvent.changeText(field(), 'cola z');
  wait(100);
  expect(search).toHaveBeenLastCalledWith('cola z', 'pl_PL');
  expect(cross()).toBeTruthy();
  fireEvent.changeText(field(), '');
  expect(cross()).toBeNull();
  // Works with the same term because typing has reset it: the effect sees a change from '' to
  // "cola".
  take('cola');
  expect(field()).toHaveProp('value', 'cola');
  expect(cross()).toBeTruthy();
  take(''); // the screen's own clear
  expect(cross()).toBeNull();
});

test('a recent term fills the field, and the cross empties it', () => {
  render(<Search />);
  take('cola');
  expect(field()).toHaveProp('value', 'cola');
  fireEvent.press(screen.getByTestId('btn_clear_text_search_header'));
  expect(field()).toHaveProp('value', '');
  expect(clear).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('btn_clear_text_search_header')).toBeNull();
});

// No text is typed and no blur happens here, so the phrase can only come from the unmount. It must
// be the latest `searchText`, not the "co" of the first render.
test('the last phrase is remembered when the user leaves', () => {
  const { rerender, unmount } = render(<Search searchText="co" />);
  rerender(<Search searchText="cola" />);
  expect(remember).not.toHaveBeenCalled();
  unmount();
  expect(remember.mock.calls).toEqual([['cola']]);
});
