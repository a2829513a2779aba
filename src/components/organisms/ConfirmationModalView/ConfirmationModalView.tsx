/*
 * Shows the message as a navigation route instead of in place. The parameters are read from the
 * route once and then feed the back handling, the modal's frame and ContentView, so all of them
 * work with the same onCloseModal.
 */
import { Modal } from '@/components/atoms/Modal';
import { NavigationModalWrapper } from '@/components/atoms/NavigationModalWrapper';
import { getParameters } from '@/hooks/navigation/modalRefs';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';

import { ContentView } from './ContentView';
import { frame } from './styles';
import type { ConfirmationModalProps } from './types';

interface ConfirmationModalViewProps {
  route: { params: ConfirmationModalProps & { modalId?: string } };
}

/** The full-screen message as a route, above every screen and header. Owners open it through its `Wrapper`. */
export function ConfirmationModalView(props: ConfirmationModalViewProps) {
  const params = getParameters<ConfirmationModalProps>(props);
  useCloseOnBack(params.onCloseModal);

  return (
    <Modal.ModalWrapper {...frame} {...params}>
      <ContentView {...params} />
    </Modal.ModalWrapper>
  );
}

ConfirmationModalView.ContentView = ContentView;
// This is NavigationModalWrapper itself with its type parameter filled in, so that what owners
// pass is checked against ConfirmationModalProps.
ConfirmationModalView.Wrapper = NavigationModalWrapper<ConfirmationModalProps>;
