import { useEffect } from 'react';
import { View } from 'react-native';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { GlobalKeys } from '@/config/constants/screens';
import { shownPopups } from '@/state/popups/shownPopups';
import { color } from '@/theme';

import { overlay, styles } from './styles';

interface UpdateModalPopupProps {
  visible?: boolean;
  titleText?: string;
  descriptionText?: string;
  buttonText?: string;
  onConfirm?: () => void;
  imgSourceUrl?: string;
}

const Space = () => <View style={styles.space} />;

/** Asks for a newer version of the app. There is no way round it. */
export function UpdateModalPopup({
  visible = false,
  titleText,
  descriptionText,
  buttonText,
  onConfirm,
  imgSourceUrl,
}: UpdateModalPopupProps) {
  useEffect(() => {
    if (!visible) return;
    shownPopups.add(GlobalKeys.ShowingUpdateModalPopup);
    return () => {
      shownPopups.delete(GlobalKeys.ShowingUpdateModalPopup);
    };
  }, [visible]);

  return (
    <ConfirmationModalPopup
      visible={visible}
      renderCloseButton={Space}
      headerText={titleText}
      titleStyle={styles.title}
      imgSourceUrl={imgSourceUrl}
      imageStyle={styles.image}
      messageText={descriptionText}
      messageStyle={styles.message}
      confirmationText={buttonText}
      onConfirm={onConfirm}
      tryAgainBtnStyle={styles.button}
      tryAgainBtnTxt={styles.buttonText}
      showHelpLineBanner
      overlayStyle={overlay}
      popUpBackgroundColor={color._f2f8fd}
    />
  );
}
