/*
 * Fills in the fixed parts of a `FailureModal`: icon, help line banner and test id. Only
 * `buttonTitle` is renamed, to `primaryButtonText`; the other props pass through under their own
 * names, so they must match the modal's.
 */
import { Icon } from '@/components/atoms/Icon';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';

interface CodeRequestFailureProps {
  show: boolean;
  title: string;
  description: string;
  buttonTitle: string;
  onClose: () => void;
}

/** Says that no code went out. */
export function CodeRequestFailure({ buttonTitle, ...card }: CodeRequestFailureProps) {
  return (
    <FailureModal
      {...card}
      primaryButtonText={buttonTitle}
      iconType={Icon.Types.Ionicons}
      iconName="close-circle-outline"
      showHelpLineBanner
      testID="cmp_phoneNumberUpdate_reward_order"
    />
  );
}
