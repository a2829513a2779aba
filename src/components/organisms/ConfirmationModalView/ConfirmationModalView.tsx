import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { Modal } from '@/components/atoms/Modal';
import { NavigationModalWrapper } from '@/components/atoms/NavigationModalWrapper';
import { getParameters } from '@/hooks/modalRefs';
import { useGoBackHandler } from '@/hooks/useNavigate';

import { ContentView } from './ContentView';
import { frame } from './styles';
import type { ConfirmationModalProps } from './types';

interface ConfirmationModalViewProps {
  route: { params: ConfirmationModalProps & { modalId?: string } };
}

/** The full-screen message as a route, above every screen and header. Owners open it through its `Wrapper`. */
export function ConfirmationModalView(props: ConfirmationModalViewProps) {
  const navigation = useNavigation();
  const params = getParameters<ConfirmationModalProps>(props);
  const { onCloseModal } = params;

  // Without this the dialog would leave and its owner would think that it is still open.
  const closeOnBack = useCallback(() => {
    if (!onCloseModal || !navigation.isFocused()) return false;
    onCloseModal();
    return true;
  }, [onCloseModal, navigation]);
  useGoBackHandler(closeOnBack);

  return (
    <Modal.ModalWrapper {...frame} {...params}>
      <ContentView {...params} />
    </Modal.ModalWrapper>
  );
}

ConfirmationModalView.ContentView = ContentView;
ConfirmationModalView.Wrapper = NavigationModalWrapper<ConfirmationModalProps>;
