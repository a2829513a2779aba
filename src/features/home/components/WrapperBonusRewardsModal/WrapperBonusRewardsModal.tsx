/*
 * Decides whether the bonus popup is there at all and connects it to its hook.
 */
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { BonusRewardsModal } from '@/features/home/components/BonusRewardsModal';
import { useBonusRewardsModal } from '@/features/home/hooks/useBonusRewardsModal';

/**
 * A component of its own, so that useBonusRewardsModal runs only while the enableBonusReward flag
 * is on.
 */
function BonusAnnouncement() {
  const { showBonusRewardsPopUp, bonusRewardData, handleRedirectToHome, navigateToRewardsCatalogue } =
    useBonusRewardsModal();
  // Number turns a missing or unreadable count into NaN and an empty one into 0; both are falsy,
  // so nothing is drawn.
  if (!Number(bonusRewardData.orderCount)) return null;
  return (
    <BonusRewardsModal
      visible={showBonusRewardsPopUp}
      storeOrders={Number(bonusRewardData.zorOrderCount)}
      onClose={handleRedirectToHome}
      onConfirm={navigateToRewardsCatalogue}
    />
  );
}

export const WrapperBonusRewardsModal = () => useLocalFeatureFlag().enableBonusReward && <BonusAnnouncement />;
