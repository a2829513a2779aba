/*
 * Checks what decides whether the section is open: its own state, which a press on the header
 * flips, or showListState, where a press is only reported to the caller. The last two tests cover
 * the section without a header and the one with its body inside the header.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Count } from '@/utils/numbers';

import { Accordion } from './Accordion';

const body = <Text>Tomorrow</Text>;
const pressHeader = () => fireEvent.press(screen.getByTestId('vw_accordion_container'));

test('opens and closes by itself, with its other title while open', () => {
  jest.useFakeTimers();
  render(<Accordion title="More" expandedTitle="Less" showExpandedTitle Children={body} />);
  expect(screen.queryByText('Tomorrow')).toBeNull();
  pressHeader();
  expect(screen.getByText('Tomorrow')).toBeTruthy();
  expect(screen.getByText('Less')).toBeTruthy();
  pressHeader();
  // A closing body stays drawn while it slides shut, so time has to pass before it is gone.
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Tomorrow')).toBeNull();
});

test('a caller that holds whether it is open decides alone', () => {
  const toggleExpand = jest.fn();
  const { rerender } = render(<Accordion showListState={false} toggleExpand={toggleExpand} Children={body} />);
  pressHeader();
  expect(toggleExpand).toHaveBeenCalledTimes(1);
  // The press changed nothing by itself: the body appears only once the caller passes true.
  expect(screen.queryByText('Tomorrow')).toBeNull();
  rerender(<Accordion showListState toggleExpand={toggleExpand} Children={body} />);
  expect(screen.getByText('Tomorrow')).toBeTruthy();
});

test('without its header it is always open', () => {
  render(<Accordion removeHeader showListState={false} Children={body} />);
  expect(screen.getByText('Tomorrow')).toBeTruthy();
  expect(screen.queryByTestId('vw_accordion_container')).toBeNull();
});

test('a body in the header shows one line while closed', () => {
  render(<Accordion type={Count.TWO} Children="Tomorrow" />);
  // Here the text is in the tree even while closed, so only the limit on its lines tells the two
  // states apart.
  expect(screen.getByText('Tomorrow')).toHaveProp('numberOfLines', 1);
  pressHeader();
  expect(screen.getByText('Tomorrow')).not.toHaveProp('numberOfLines');
});
