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
  const { errorTitle, errorDescription } = getAPIErrorMessages(code);
  return (
    <FailureModal
      show
      iconType={Icon.Types.Ionicons}
      iconName="close-circle-outline"
      title={translateTo(errorTitle)}
      description={translateTo(errorDescription)}
      secondaryButtonText={texts.No_Internet_Try_Again}
      secondaryButtonPress={onClose}
      onClose={onClose}
      showHelpLineBanner
      testID={testID}
    />
  );
}
