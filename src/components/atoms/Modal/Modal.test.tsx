/*
 * Checks on both kinds of popup that the system's close request reaches `onCloseModal` when there
 * is one, and does no harm when there is none.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OverlayModal } from '@/components/atoms/OverlayModal';
import { InSafeArea } from '@/testing/InSafeArea';

import { Modal } from './Modal';

test.each([
  ['over the whole screen', 'rn_modal', (close?: () => void) => <Modal visible onCloseModal={close} />],
  [
    'on a card',
    'overlay_rn_modal',
    (close?: () => void) => <OverlayModal visible onCloseModal={close} renderBody={() => null} />,
  ],
])("the phone's back button closes a popup %s that has a cross, and no other", (_, id, popup) => {
  const close = jest.fn();
  const { rerender } = render(popup(close), { wrapper: InSafeArea });
  fireEvent(screen.getByTestId(id), 'requestClose');
  expect(close).toHaveBeenCalledTimes(1);
  // Without the callback the second request must neither throw nor reach the old one, so the count
  // stays at 1.
  rerender(popup());
  fireEvent(screen.getByTestId(id), 'requestClose');
  expect(close).toHaveBeenCalledTimes(1);
});
