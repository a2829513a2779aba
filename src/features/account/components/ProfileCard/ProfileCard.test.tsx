/*
 * Checks the card's two variable parts together: the photo, found by its address as test id, and
 * the pencil, which must not call `onPress` while disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ProfileCard } from './ProfileCard';

const details = { fullName: 'Ana Reyes', role: 'Owner' };

test.each([
  { userImage: 'https://pictures.test/ana.png', disabledEditIocn: false, presses: 1 },
  { userImage: '', disabledEditIocn: true, presses: 0 },
])('photo "$userImage", pencil disabled $disabledEditIocn', ({ presses, ...props }) => {
  const onPress = jest.fn();
  render(<ProfileCard details={details} onPress={onPress} {...props} />);
  // Without an address it looks for `no photo`, an id that nothing carries, so the expected answer
  // is false.
  expect(!!screen.queryByTestId(props.userImage || 'no photo')).toBe(props.userImage !== '');
  fireEvent.press(screen.getByTestId('pencil_circle_touchable_button'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
