/*
 * Checks which look the props choose, and that a press reaches onPress in each of them unless the
 * button is disabled. Every row passes an icon and a test id context, so the expected texts and id
 * show what a look leaves out: the bar and the link drop both icon and subtitle, and an empty
 * subtitle counts as none.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Button } from './Button';

test.each([
  { look: 'bar', props: { bottom: true, isTextButton: true, subTitle: '5 €' }, id: 'card_add', shown: ['Pay'] },
  { look: 'link', props: { isTextButton: true, subTitle: '5 €' }, id: 'card_add', shown: ['Pay'] },
  { look: 'two texts', props: { subTitle: '5 €' }, id: 'add', shown: ['Pay', '5 €'] },
  { look: 'one text with icons', props: { subTitle: '' }, id: 'card_add', shown: ['icon', 'Pay'] },
])('looks like a $look', ({ props, id, shown }) => {
  const onPress = jest.fn();
  render(
    <Button {...props} title="Pay" testID="add" testIDContext="card" leftIcon={<Text>icon</Text>} onPress={onPress} />,
  );
  // Compares the texts in the order in which they are drawn, so the icon also has to stand before
  // the title.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(shown);
  // The context goes before the id, "card" and "add" giving "card_add", except in the look with
  // two texts, which keeps "add" alone.
  expect(screen.getByTestId(id)).toHaveProp('accessibilityLabel', id);
  fireEvent.press(screen.getByText('Pay'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([{}, { bottom: true }, { isTextButton: true }, { subTitle: '5 €' }])(
  'takes no press while disabled: %j',
  look => {
    const onPress = jest.fn();
    render(<Button {...look} title="Pay" disabled onPress={onPress} />);
    fireEvent.press(screen.getByText('Pay'));
    expect(onPress).not.toHaveBeenCalled();
  },
);
