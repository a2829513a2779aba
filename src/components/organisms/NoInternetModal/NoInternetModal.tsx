import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { images } from '@/resources/images';
import { noInternetModalStyles } from '@/theme';
import type { Translations } from '@/translations/useTranslation';

import { overlay, styles } from './styles';

interface NoInternetModalProps {
  isVisible?: boolean;
  onRetry: () => void;
  translate: Partial<
    Pick<Translations['Translate'], 'No_Internet_Title' | 'No_Internet_Message' | 'No_Internet_Try_Again'>
  >;
  currentLanguage?: string;
  isShowPurpleColorImage?: boolean;
}

/** Tells that the device is offline. The device may never have been online, so it can do without translations. */
export function NoInternetModal({
  isVisible = false,
  onRetry,
  translate,
  currentLanguage,
  isShowPurpleColorImage = false,
}: NoInternetModalProps) {
  return (
    <ConfirmationModalPopup
      testID="no_internet_modal"
      visible={isVisible}
      headerText={translate.No_Internet_Title || 'No internet Connection'}
      titleStyle={styles.title}
      source={isShowPurpleColorImage ? images.noInternetRU : images.noInternet}
      imageStyle={styles.image}
      messageText={translate.No_Internet_Message || 'Please check internet connection and try again.'}
      messageStyle={styles.message}
      confirmationText={translate.No_Internet_Try_Again || 'Try Again'}
      onConfirm={onRetry}
      tryAgainBtnStyle={styles.button}
      tryAgainBtnTxt={styles.buttonText}
      showHelpLineBanner
      helplineMainContainerStyle={currentLanguage === 'en' ? styles.englishHelpline : styles.helpline}
      overlayStyle={overlay}
      popUpBackgroundColor={noInternetModalStyles.MODAL_BG_COLOR}
    />
  );
}
