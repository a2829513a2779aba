/*
 * Follows the reserved room through one visit: the hidden placeholder reports a height of 280,
 * what replaces it keeps that as its least height, and leaving the screen sets it back to 0.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { Awaited } from './Awaited';

test('what is lower than what was to come leaves its room until the visit ends', async () => {
  const { wrapper, navigation } = inScreen(createTestStore());
  const awaited = (isThere: boolean) => (
    <Awaited isThere={isThere} isLoading={!isThere}>
      <Text>three rows</Text>
    </Awaited>
  );
  const { rerender } = render(awaited(false), { wrapper });
  const room = () => screen.UNSAFE_getByType(Awaited).findAllByType(View)[0]?.props.style.minHeight;
  // Until isThere is true the content is hidden from accessibility, and the query would pass over
  // it by default.
  const content = screen.getByText('three rows', { includeHiddenElements: true });
  fireEvent(content, 'layout', { nativeEvent: { layout: { height: 280 } } });
  rerender(awaited(true));
  expect(room()).toBe(280);
  // Losing the focus is what clears the room, through the cleanup of the focus effect.
  await act(async () => navigation.navigate('bottomTab'));
  await act(async () => navigation.goBack());
  expect(room()).toBe(0);
});
