/*
 * Mounts the three windows of a reward checkout together: the limit's refusal, the bag popup and
 * the code modal. What they show and most of their handlers come from the checkout object, which
 * the caller passes in, so this component keeps no state of its own. It adds the texts, the
 * language and the way out of the e-mail step.
 */
import { useLanguage } from '@/content/useLanguage';
import { MobileEmailOTPVerifyModal } from '@/features/codes/components/MobileEmailOTPVerifyModal';
import { BagRefusal } from '@/features/rewards/components/BagRefusal';
import { FloatingBagPopup } from '@/features/rewards/components/FloatingBagPopup';
import type { RewardCheckoutState } from '@/features/rewards/hooks/useRewardCheckout';
import { useRewardTexts } from '@/features/rewards/hooks/useRewardTexts';
import { useNavigate } from '@/hooks/navigation/useNavigate';

interface RewardCheckoutProps {
  checkout: RewardCheckoutState;
  /** Of the empty bag's button. */
  onBrowse: () => void;
  /** The arrow of the e-mail step leaves the screen, not only the step. */
  mailStepLeavesScreen?: boolean;
  limitTestID: string;
}

/** The windows of a checkout: the bag, the limit and the code. */
export function RewardCheckout({ checkout, onBrowse, mailStepLeavesScreen = false, limitTestID }: RewardCheckoutProps) {
  const texts = useRewardTexts();
  const { currentLanguageCode } = useLanguage();
  const { GoBack } = useNavigate();
  const { codeModal } = checkout;

  // Takes the place of the modal's own back handler, so it has to call that one itself. That
  // happens first, if there is one, and only then does the screen go back when the flag asks for
  // it.
  function leaveMailStep() {
    codeModal.onBackClick?.();
    if (mailStepLeavesScreen) GoBack();
  }

  // In the code modal onBackClick must stay after the spread of codeModal; before it, the modal's
  // own handler would win and mailStepLeavesScreen would have no effect.
  return (
    <>
      <BagRefusal {...checkout.limitPopup} testID={limitTestID} />
      <FloatingBagPopup
        visible={checkout.showBag}
        cartRewards={checkout.cartRewards}
        totalCheckoutPoints={checkout.totalCheckoutPoints}
        remainingPoints={checkout.remainingPoints}
        showValidation={checkout.showPointsValidation}
        isTopUpEnabled={checkout.isTopUpEnabled}
        translate={texts}
        currentLanguageCode={currentLanguageCode}
        onClose={checkout.handleCloseRewardsBag}
        onCheckout={checkout.handleCheckout}
        onBrowseClick={onBrowse}
        handleShowEarnPoints={checkout.handleShowEarnPoints}
      />
      <MobileEmailOTPVerifyModal {...codeModal} onBackClick={leaveMailStep} />
    </>
  );
}
