/*
 * Fills the shared confirmation dialog with the helpline as its main way out. The first button
 * passes the number from the texts to `onPressMobileNumberClick`. Nothing here hides the dialog,
 * so the caller has to turn `show` off when `onClose` runs.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

import { styles } from './styles';

interface CodeTroubleProps {
  show: boolean;
  /** Too many wrong codes were typed; otherwise none has arrived. */
  isLocked?: boolean;
  /**
   * The title is the same for a lock and for a missing code, and only the icon differs, so this
   * text has to tell the two apart.
   */
  description?: string;
  /** The way on without a call. */
  closeTitle: string;
  /**
   * Runs for the second button and for the close icon alike; the caller cannot tell which was
   * pressed. The call button does not run it.
   */
  onClose: () => void;
  testID: string;
}

/** Offers the helpline to who gets no further with codes. */
export function CodeTrouble({ show, isLocked = false, description, closeTitle, onClose, testID }: CodeTroubleProps) {
  const { Translate: texts } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  return (
    <ClearAllConfirmation
      show={show}
      iconType={isLocked ? Icon.Types.Ionicons : Icon.Types.Feather}
      iconName={isLocked ? 'close-circle-outline' : 'alert-triangle'}
      title={texts.RewardOrderSummary_trouble_receiving_code}
      description={description}
      isCallHelpLine
      primaryBtnTitle={texts.Helpline_call_help_center}
      onPrimaryPress={() => onPressMobileNumberClick(texts.Helpline_number)}
      secondaryBtnTitle={closeTitle}
      onContinue={onClose}
      bottomButtonRow={styles.buttons}
      closeIconType={Icon.Types.AntDesign}
      closeIconName="close"
      onClose={onClose}
      showHelpLineBanner
      testID={testID}
    />
  );
}
