/*
 * Fills the general confirmation popup with the helpline's texts and colours, and passes the
 * confirm and close presses to the caller. It is always visible while mounted, so the caller shows
 * and hides it by rendering it or not.
 */
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';

import { ground, styles } from './styles';

interface CreditHelplinePopupProps {
  /** The address of a picture in place of the app's own. */
  picture?: string | null;
  onCall: () => void;
  /**
   * Has to lead the caller to stop rendering the popup, as there is no other way to hide it from
   * here.
   */
  onClose: () => void;
}

/** Offers a call to the helpline about a block or the store's credit. */
export function CreditHelplinePopup({ picture, onCall, onClose }: CreditHelplinePopupProps) {
  const { Translate } = useTranslate();
  // A null picture is turned into undefined for imgSourceUrl. The app's own image is passed in
  // either case, and the picture's width applies only when there is an address.
  return (
    <ConfirmationModalPopup
      visible
      testID="vw_helpline_modal_popup"
      imgSourceUrl={picture ?? undefined}
      source={images.helpCenter}
      imageStyle={!!picture && styles.picture}
      headerText={Translate.Store_Credit_Block_Contact_Helpline_Popup_Title}
      messageText={Translate.Store_Credit_Block_Contact_Helpline_Popup_Message}
      confirmationText={Translate.Store_Credit_Block_Call_Helpline_Button_Title}
      titleStyle={styles.title}
      popUpBackgroundColor={ground.backgroundColor}
      overlayStyle={ground}
      messageStyle={styles.dark}
      iconStyle={styles.dark}
      tryAgainBtnStyle={styles.call}
      tryAgainBtnTxt={styles.callText}
      onConfirm={onCall}
      onCloseModal={onClose}
    />
  );
}
