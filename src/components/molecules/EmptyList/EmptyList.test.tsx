/*
 * Checks which of three things the component shows for a load state: nothing, its children, or the
 * failure with a button. The states are combined by `allOf` first, so the cases also fix how
 * several loads count as one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { allOf, type LoadState } from '@/hooks/loading/loadState';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { EmptyList } from './EmptyList';

/**
 * Gathers the names of the repeated loads. It is shared by the whole file, but only the last test
 * presses the button, so it starts empty there.
 */
const tries: string[] = [];
const failed = (name: string): LoadState => ({ tryAgain: () => tries.push(name) });

test.each<{ name: string; states: LoadState[]; says: string }>([
  { name: 'a list that is still to come says nothing', states: ['pending'], says: '' },
  { name: 'a loaded one that there is nothing', states: ['loaded', 'loaded'], says: 'nothing' },
  { name: 'one that could not be loaded offers another try', states: [failed('a')], says: 'failure' },
  { name: 'of two loads each has to succeed', states: ['loaded', failed('b')], says: 'failure' },
  { name: 'and to end', states: ['pending', failed('c')], says: '' },
])('$name', ({ states, says }) => {
  render(
    <EmptyList loadState={allOf(...states)}>
      <Text>nothing</Text>
    </EmptyList>,
    { wrapper: appProviders(createTestStore()) },
  );
  // This id belongs to the failure view alone; its texts would depend on the translations.
  const isFailure = screen.queryByTestId('scrollView_loadFailure') !== null;
  // Whatever is absent drops out before the join, so an empty screen gives '' and both views at
  // once would give "failure,nothing", which no case accepts.
  expect([isFailure && 'failure', screen.queryByText('nothing') && 'nothing'].filter(Boolean).join()).toBe(says);
});

test('the button repeats the loads that failed, and no other', () => {
  // The loaded state stands between the two failed ones, so one press has to skip it and still
  // reach the second.
  const loadState = allOf(failed('products'), 'loaded', failed('prices'));
  render(<EmptyList loadState={loadState} />, { wrapper: appProviders(createTestStore()) });
  fireEvent.press(screen.getByTestId('btn_browseProductBtn'));
  expect(tries).toEqual(['products', 'prices']);
});
