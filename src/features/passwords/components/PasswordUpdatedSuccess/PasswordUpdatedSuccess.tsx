/*
 * Shows a dialog with a title, an image and one button that calls redirectToLogin. It keeps no
 * state: whether it is visible is up to the modal props passed through.
 */
import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Modal, type ModalProps } from '@/components/atoms/Modal';

import { styles } from './styles';

/**
 * children is left out because the dialog builds its own content.
 */
interface PasswordUpdatedSuccessProps extends Omit<ModalProps, 'children'> {
  title: string;
  btnTitle: string;
  redirectToLogin: () => void;
  /**
   * Null is turned into undefined before it reaches the image.
   */
  imgSourceUrl?: string | null;
}

/** Tells that the new password holds, and leads to where it is used. */
export function PasswordUpdatedSuccess({
  title,
  btnTitle,
  redirectToLogin,
  imgSourceUrl,
  ...others
}: PasswordUpdatedSuccessProps) {
  // The caller's props come after isNews, so they win if they set it too.
  return (
    <Modal isNews {...others}>
      <Modal.Container>
        <Modal.Header title={title} testId="password_updated_success_popup_header" />
        <Modal.Body>
          <FastImage
            imagePath={imgSourceUrl ?? undefined}
            imageWrapperStyle={styles.image}
            testID="img_password_updated_success_image"
          />
        </Modal.Body>
        <Modal.Footer>
          <Button
            title={btnTitle}
            onPress={redirectToLogin}
            style={styles.button}
            textStyle={styles.buttonText}
            testID="Go_to_account_btn_label"
          />
        </Modal.Footer>
      </Modal.Container>
    </Modal>
  );
}
