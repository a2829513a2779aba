/*
 * Checks that a close request from the system reaches onCloseModal exactly once, for the message
 * popup and for OverlayModal alike. Each row pairs the test ID of the modal with a function that
 * renders it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayModal } from '@/components/atoms/OverlayModal';
import { InSafeArea } from '@/testing/InSafeArea';

import { ConfirmationModalPopup } from './index';

test.each([
  ['rn_modal', (close: () => void) => <ConfirmationModalPopup visible headerText="Sent" onCloseModal={close} />],
  ['overlay_rn_modal', (close: () => void) => <OverlayModal visible onCloseModal={close} renderBody={() => null} />],
])("the phone's back button closes %s as its cross does", (id, popup) => {
  const close = jest.fn();
  render(popup(close), { wrapper: InSafeArea });
  fireEvent(screen.getByTestId(id), 'requestClose');
  expect(close).toHaveBeenCalledTimes(1);
});
