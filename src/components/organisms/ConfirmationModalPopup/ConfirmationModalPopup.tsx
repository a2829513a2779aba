/*
 * Shows ContentView inside a Modal, both fed from the same props. The frame is spread first, so a
 * style that the owner passes replaces the frame's entry whole instead of merging with it.
 */
import { Modal } from '@/components/atoms/Modal';
import { ContentView } from '@/components/organisms/ConfirmationModalView/ContentView';
import { frame } from '@/components/organisms/ConfirmationModalView/styles';
import type { ConfirmationModalProps } from '@/components/organisms/ConfirmationModalView/types';

/** The full-screen message in place, shown while `visible`. */
export function ConfirmationModalPopup(props: ConfirmationModalProps) {
  return (
    <Modal {...frame} {...props}>
      <ContentView {...props} />
    </Modal>
  );
}
