/*
 * Fills the shared confirmation popup with the texts and colours for adding a store. It keeps no
 * state: the caller shows it, hears of its closing and places the call.
 */
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { color } from '@/theme';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface NewStorePopupProps {
  visible?: boolean;
  /**
   * Null or undefined both mean no picture; null is turned into undefined for the popup.
   */
  picture?: string | null;
  translate: Translations['Translate'];
  /**
   * Gets the number from the translations, so the number dialled changes with the texts that are
   * passed in.
   */
  onCall: (phoneNumber: string) => void;
  onClose?: () => void;
  testID?: string;
}

/** Says that the helpline adds stores, and offers the call. */
export function NewStorePopup({ visible, picture, translate: texts, onCall, onClose, testID }: NewStorePopupProps) {
  // The closing icon and the cancel link share onClose. Confirming calls onCall alone, so a caller
  // that wants the popup gone after the call must hide it itself.
  return (
    <ConfirmationModalPopup
      testID={testID}
      visible={visible}
      popUpBackgroundColor={color._f2f8fd}
      onCloseModal={onClose}
      iconStyle={styles.popupClose}
      imgSourceUrl={picture ?? undefined}
      headerText={texts.MyStoreView_add_new_store_question}
      titleStyle={styles.popupTitle}
      secondryMessageText={texts.MyStoreView_add_new_store_instruction}
      secondaryMessageStyle={styles.popupMessage}
      confirmationText={texts.Helpline_call_help_center}
      onConfirm={() => onCall(texts.Helpline_number)}
      tryAgainBtnStyle={styles.popupCall}
      tryAgainBtnTxt={styles.popupCallText}
      footerText={texts.AccountView_confirmation_cancel}
      onFooterLinkBtnPress={onClose}
      cancelBtnTextStyle={styles.popupCancel}
      showHelpLineBanner
    />
  );
}
