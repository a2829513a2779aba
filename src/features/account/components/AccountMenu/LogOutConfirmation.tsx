import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

interface LogOutConfirmationProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function LogOutConfirmation({ visible, onClose, onConfirm }: LogOutConfirmationProps) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { isIncreaseLineHeightForText } = useLocalFeatureFlag();

  return (
    <ConfirmationModalPopup
      visible={visible}
      imgSourceUrl={getAppImagesById(AppImagesId.HeartBrokenImage) ?? undefined}
      headerText={Translate.AccountView_log_out_confirmation}
      titleStyle={[styles.question, isIncreaseLineHeightForText && styles.tallQuestion]}
      confirmationText={Translate.AccountView_confirmation_yes}
      footerText={Translate.AccountView_confirmation_cancel}
      showHelpLineBanner
      onConfirm={() => {
        onClose();
        onConfirm();
      }}
      onFooterLinkBtnPress={onClose}
      onCloseModal={onClose}
    />
  );
}
