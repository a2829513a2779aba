/*
 * Checks that the sticky header follows the offset at which a flick ends, with 300 lying beyond
 * the page's threshold of 40 and 0 before it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { ChallengePage } from './ChallengePage';

test('the white header goes after a flick to the top whose last event the phone has dropped', () => {
  render(<ChallengePage title="Racks" panel={null} testID="page" />, inScreen(createTestStore()));
  const scroll = (event: string, y: number) =>
    fireEvent(screen.getByTestId('page'), event, { nativeEvent: { contentOffset: { x: 0, y } } });
  // The header is mounted all the time and only aria-hidden at the top, so null here relies on
  // queries that skip hidden elements.
  expect(screen.queryByTestId('hcv_sticky')).toBeNull();
  scroll('scroll', 300);
  expect(screen.queryByTestId('hcv_sticky')).not.toBeNull();
  scroll('momentumScrollEnd', 0);
  expect(screen.queryByTestId('hcv_sticky')).toBeNull();
});
