/*
 * Turns a two-button confirmation dialog into a push permission question and reports the answer as
 * one of two words. Saving the answer or asking the system is left to the caller.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useHasBeen } from '@/hooks/timing/useHasBeen';

import { styles } from './styles';

interface PushPermissionPromptProps {
  show: boolean;
  /**
   * Refusal is wired to the dialog's onClose and consent to onContinue, so whatever the dialog
   * treats as closing counts as 'dontAllow'.
   */
  onAnswer: (answer: 'allow' | 'dontAllow') => void;
}

/** Asks whether the app may send messages. */
export function PushPermissionPrompt({ show, onAnswer }: PushPermissionPromptProps) {
  const { translateTo } = useTranslate();
  // The hook runs on every render, ahead of the early return, which keeps the order of hooks
  // stable.
  if (!useHasBeen(show)) return null;
  return (
    <ClearAllConfirmation
      show={show}
      testID="push_notification_permission_android"
      iconType={Icon.Types.Feather}
      iconName="info"
      iconContainerStyle={styles.badge}
      title={translateTo('push_notification_permission')}
      primaryBtnTitle={translateTo('dont_allow')}
      onClose={() => onAnswer('dontAllow')}
      secondaryBtnTitle={translateTo('allow')}
      onContinue={() => onAnswer('allow')}
      firstBtnStyle={styles.button}
      secondBtnStyle={styles.button}
      bottomButtonRow={styles.buttons}
    />
  );
}
