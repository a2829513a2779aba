/*
 * Fills the shared confirmation dialog with the texts and icons of a failed recovery step, plus
 * the help line banner. It holds no state, so the parent must set show to false in onClose.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface RecoveryFailureProps {
  show: boolean;
  /** What the user should look at again. */
  title: string;
  /**
   * Called by the try-again button and the close icon alike, so it can't tell them apart.
   */
  onClose: () => void;
}

/** Asks to try again what was typed. */
export function RecoveryFailure({ show, title, onClose }: RecoveryFailureProps) {
  const { Translate: texts } = useTranslate();
  return (
    <ClearAllConfirmation
      show={show}
      iconType={Icon.Types.Ionicons}
      iconName="close-circle-outline"
      iconContainerStyle={styles.disc}
      iconStyle={styles.icon}
      title={title}
      description={texts.PasswordRecovery_forgot_password_try_again}
      secondaryBtnTitle={texts.No_Internet_Try_Again}
      onContinue={onClose}
      closeIconType={Icon.Types.AntDesign}
      closeIconName="close"
      onClose={onClose}
      showHelpLineBanner
      testID="cmp_reward_order"
    />
  );
}
