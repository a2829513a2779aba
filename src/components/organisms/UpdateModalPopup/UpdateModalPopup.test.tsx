import { fireEvent, render, screen } from '@testing-library/react-native';

import { shownPopups } from '@/state/popups/shownPopups';
import { InSafeArea } from '@/testing/InSafeArea';

import { UpdateModalPopup } from './UpdateModalPopup';

jest.mock('@/components/molecules/HelplineCard', () => ({ HelplineCard: () => null }));

test('the only way out is the update, and others can tell that the popup shows', () => {
  const onConfirm = jest.fn();
  const popup = (visible: boolean) => <UpdateModalPopup visible={visible} buttonText="Update" onConfirm={onConfirm} />;
  const { rerender, unmount } = render(popup(false), { wrapper: InSafeArea });
  expect(shownPopups.size).toBe(0);

  rerender(popup(true));
  expect([...shownPopups]).toEqual(['ShowingUpdateModalPopup']);
  expect(screen.queryByTestId('btn_modal_close')).toBeNull();
  fireEvent.press(screen.getByText('Update'));
  expect(onConfirm).toHaveBeenCalledWith();

  unmount();
  expect(shownPopups.size).toBe(0);
});
