/*
 * Asks whether the user really wants to log out. It holds no state: the parent sets `visible`, and
 * both ways out call `onClose`, so the parent has to clear its flag there.
 */
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

interface LogOutConfirmationProps {
  visible: boolean;
  /**
   * Called on every way out, the yes included.
   */
  onClose: () => void;
  onConfirm: () => void;
}

export function LogOutConfirmation({ visible, onClose, onConfirm }: LogOutConfirmationProps) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();

  return (
    <ConfirmationModalPopup
      visible={visible}
      imgSourceUrl={getAppImagesById(AppImagesId.HeartBrokenImage) ?? undefined}
      headerText={Translate.AccountView_log_out_confirmation}
      titleStyle={styles.question}
      confirmationText={Translate.AccountView_confirmation_yes}
      footerText={Translate.AccountView_confirmation_cancel}
      showHelpLineBanner
      onConfirm={() => {
        // Closing comes first, so the parent's flag is already cleared when the log-out starts and
        // the question doesn't stay open if `onConfirm` throws.
        onClose();
        onConfirm();
      }}
      onFooterLinkBtnPress={onClose}
      onCloseModal={onClose}
    />
  );
}
