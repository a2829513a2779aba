/*
 * Turns a business code into a title and description and shows them in a failure popup, with
 * general texts as the fallback. It has no visibility state: it is open while mounted, so
 * `onClose` must make the caller remove it.
 */
import { Icon } from '@/components/atoms/Icon';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { getAPIErrorMessages } from '@/config/codes/errorMessages';
import { useTranslate } from '@/hooks/formats/useTranslate';

interface RefusalPopupProps {
  code: string;
  onClose: () => void;
  testID?: string;
}

/** Says what a business code means; '' stands for a failure without one. */
export function RefusalPopup({ code, onClose, testID = 'cmp_reward_order' }: RefusalPopupProps) {
  const { Translate: texts, translateTo } = useTranslate();
  const messageOf = (known: string) => {
    const { errorTitle, errorDescription } = getAPIErrorMessages(known);
    return { title: translateTo(errorTitle), description: translateTo(errorDescription) };
  };
  const message = messageOf(code);
  // A market can lack a code's texts.
  const isEmpty = !message.title && !message.description;
  // The fallback applies only when both texts are empty. A code with a title alone, like 103 in
  // the test, keeps it, while 104 has neither and gets the texts of ''.
  return (
    <FailureModal
      show
      iconType={Icon.Types.Ionicons}
      iconName="close-circle-outline"
      {...(isEmpty ? messageOf('') : message)}
      secondaryButtonText={texts.No_Internet_Try_Again}
      secondaryButtonPress={onClose}
      onClose={onClose}
      showHelpLineBanner
      testID={testID}
    />
  );
}
