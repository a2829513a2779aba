import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useCloseInBackground } from '@/components/atoms/useAppInBackground';
import { WindowToasts } from '@/components/WindowToasts';
import { recorder } from '@/platform/recorder';
import { Window, type WindowProps } from '@/platform/window';

import { ModalWrapper, type ModalWrapperProps } from './ModalWrapper';
import { ModalBody, ModalContainer, ModalFooter, ModalHeader } from './parts';
import { styles } from './styles';

export interface ModalProps extends ModalWrapperProps, Omit<WindowProps, 'children' | 'style' | 'transparent'> {
  visible?: boolean;
  /** False keeps the popup open when the user leaves the app or the page, which closes it otherwise. */
  enableAppStatesBackgroundHandling?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
}

/**
 * The app's popup: a window of its own over the screen. The caller's `visible` alone opens and closes it; the phone's
 * back button does what its cross does.
 */
export function Modal(props: ModalProps) {
  const { visible = false, onCloseModal, enableAppStatesBackgroundHandling = true, modalStyle } = props;

  useEffect(() => {
    if (visible) recorder.event('popup_opened', {});
  }, [visible]);
  useCloseInBackground(visible && enableAppStatesBackgroundHandling, onCloseModal);

  return (
    <Window
      animationType="fade"
      statusBarTranslucent
      onRequestClose={() => onCloseModal?.()}
      onLeave={enableAppStatesBackgroundHandling ? undefined : null}
      {...props}
      visible={visible}
      transparent
      style={[styles.fill, modalStyle]}
      accessible
      testID="rn_modal"
      accessibilityLabel="rn_modal"
    >
      <ModalWrapper {...props} />
      <WindowToasts />
    </Window>
  );
}

/** What lies in the window, for dialogs that have a route in place of one. */
Modal.ModalWrapper = ModalWrapper;
Modal.Container = ModalContainer;
Modal.Header = ModalHeader;
Modal.Body = ModalBody;
Modal.Footer = ModalFooter;
