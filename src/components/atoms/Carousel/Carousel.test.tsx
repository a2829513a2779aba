/*
 * Swipes through an endless carousel of two cards under fake timers and checks the index reported
 * after each turn.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { Carousel } from './Carousel';

test('a swipe brings the next card to rest in front', () => {
  jest.useFakeTimers();
  const onSnapToItem = jest.fn();
  render(
    <Carousel
      data={['juice', 'crisps']}
      loop
      carouselItem={({ item, index }) => <Text>{`${index} ${item}`}</Text>}
      widths={{ sliderWidth: 360, itemWidth: 300 }}
      onSnapToItem={onSnapToItem}
    />,
  );
  // Two endless cards are laid out as four slides, 0 1 0 1, so each text appears twice.
  expect(screen.getAllByText('1 crisps')).toHaveLength(2);
  const swipe = (translationX: number) => {
    fireGestureHandler(getByGestureTestId('carousel'), [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      { translationX },
      { state: State.END, translationX },
    ]);
    // Gives the turn time to settle, since the index is reported for a card at rest.
    act(() => jest.advanceTimersByTime(500));
  };
  // A pull of 100 is a third of the 300 wide card, more than the seventh that `cardAfterSwipe`
  // asks for.
  swipe(-100);
  expect(onSnapToItem).toHaveBeenLastCalledWith(1);
  swipe(-100);
  // The second turn leads to slide 2, and `indexOf(2, 2)` brings that back to index 0.
  expect(onSnapToItem).toHaveBeenLastCalledWith(0);
});
