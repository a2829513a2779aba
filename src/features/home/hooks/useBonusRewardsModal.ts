/*
 * Decides from the bonus and the photo targets in the state whether the bonus popup is shown, and
 * offers the two ways out of it. Both ways clear the bonus before they navigate, so the same bonus
 * can't open the popup again.
 */
import { useEffect, useState } from 'react';

import { views } from '@/config/routes/views';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { resetBonusRewardData } from '@/features/rewards/catalogue';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { showBonusRewardModal } from '@/pricing/loyalty/bonusPopup';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * A missing count becomes NaN, which fails every comparison.
 */
const whole = (count: string | number | undefined) => Number.parseInt(String(count), 10);

/** Whether a bonus is to be announced. A photo target's own congratulation goes first, so the targets must be known. */
export function useBonusRewardsModal() {
  const dispatch = useAppDispatch();
  const { RedirectToView } = useNavigate();
  const { RedirectToRewardCatalogueView } = usePointsLinks();
  const bonus = useAppSelector(state => state.reward.bonusRewards);
  const targets = useAppSelector(state => state.activity.storeExecutionTarget?.data);
  const [showBonusRewardsPopUp, setShown] = useState(false);

  useEffect(() => {
    // Undefined while the targets are not known, which counts as not yet. An empty list passes.
    // Only a completed target whose notifyUserStatus is exactly false holds the bonus back.
    const isTurn = targets?.every(({ store }) => store?.status !== 'Completed' || store.notifyUserStatus !== false);
    const alerts = whole(bonus.alertDisplayCount);
    // Written as a negation so that NaN stops here too, which is what an emptied bonus gives.
    if (!isTurn || !(alerts > 0)) return;
    setShown(
      showBonusRewardModal(alerts, whole(bonus.orderCount), whole(bonus.orderLimit), bonus.zorOrderCount) ?? false,
    );
  }, [bonus, targets]);

  function dismiss() {
    dispatch(resetBonusRewardData());
    setShown(false);
  }

  return {
    showBonusRewardsPopUp,
    bonusRewardData: bonus,
    handleRedirectToHome() {
      dismiss();
      RedirectToView(views.home);
    },
    navigateToRewardsCatalogue() {
      dismiss();
      // Puts the navigation into a later task, after the updates made by dismiss have been handed
      // over.
      setTimeout(RedirectToRewardCatalogueView, 0);
    },
  };
}
