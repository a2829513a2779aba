/*
 * Puts the picture for document checks into the shared confirmation popup. Texts, visibility and
 * the other callbacks pass through unchanged, so the caller decides when it opens and closes.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import type { ConfirmationModalProps } from '@/components/organisms/ConfirmationModalView/types';
import { AppImagesId } from '@/config/constants/images';
import { useAppImage } from '@/hooks/useAppImage';

interface JiraWarningPopupProps extends Pick<ConfirmationModalProps, 'isNews' | 'onLeave'> {
  /**
   * Held by the caller: closing the popup means passing false here, usually in answer to
   * onCloseModal.
   */
  visible: boolean;
  headerText?: string;
  messageText?: string;
  confirmationText?: string;
  onConfirm?: () => void;
  onCloseModal?: () => void;
  /** The phone's back button, which closes it otherwise. */
  onRequestClose?: () => void;
  imageStyle?: StyleProp<ViewStyle>;
  footerContainer?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

/** Explains that papers are checked before a store can order. Its button leaves it open. */
export function JiraWarningPopup({ onCloseModal, ...message }: JiraWarningPopupProps) {
  // onCloseModal is taken out of the other props and wrapped, so the popup gets a function even
  // when the caller gave none. A picture that is null is passed on as undefined.
  const { getAppImagesById } = useAppImage();
  return (
    <ConfirmationModalPopup
      {...message}
      onCloseModal={() => onCloseModal?.()}
      imgSourceUrl={getAppImagesById(AppImagesId.VerificationDocImage) ?? undefined}
    />
  );
}
