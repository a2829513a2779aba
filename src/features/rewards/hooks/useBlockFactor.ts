/*
 * Checks the points of a checkout against the limit and holds the state of the overlay that opens
 * on a refusal. The check's result sets the text and the visibility, and the store's permissions
 * with a feature flag choose the buttons.
 */
import { useState } from 'react';

import { permissions } from '@/config/constants/stores';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { checkBlockFactor } from '@/pricing/loyalty/blockFactor';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

/** The limit on what one checkout may redeem, and the overlay that explains a refusal. */
export function useBlockFactor() {
  // The reward state is read at the moment of the check, so its changes do not draw the caller
  // again.
  const { getState } = useAppStore();
  const { RewardsViewTranslation: texts, Translate } = useTranslate();
  const { blockFactorRemoveOrderCTA } = useLocalFeatureFlag();
  const cannotOrder = useAppSelector(state => state.store.currentStore.permissions === permissions.CE);
  const [showOverlayModal, setShowOverlayModal] = useState(false);
  const [description, setDescription] = useState('');

  /** Whether the checkout may go on. */
  function handleRedeemReward(points: number): boolean {
    const check = checkBlockFactor(points, getState().reward);
    // Without a check result there is no limit to apply, and the overlay stays as it was.
    if (!check) return true;
    const { isAllowed, amount, percent } = check;
    // A null amount means that there is no figure to name, so the general text is used.
    setDescription(
      amount === null
        ? Translate.Error_description_general
        : getMessageFromTemplate(texts.Rewards_Catalogue_Block_Factor, { amount, percent }),
    );
    setShowOverlayModal(!isAllowed);
    return isAllowed;
  }

  const removeOrderCTA = cannotOrder && blockFactorRemoveOrderCTA;
  const titles = removeOrderCTA
    ? { orderBtnTitle: texts.Rewards_Catalogue_go_to_rewards, rewardsBtnTitle: texts.close_label }
    : { orderBtnTitle: texts.Rewards_Catalogue_take_me_order, rewardsBtnTitle: texts.Rewards_Catalogue_go_to_rewards };
  // Empty while the overlay is closed, so readers must allow for missing titles.
  const ctaTranslation: Partial<typeof titles> = showOverlayModal ? titles : {};

  return {
    handleRedeemReward,
    showOverlayModal,
    setShowOverlayModal,
    closeBlockFactorContainer: () => setShowOverlayModal(false),
    description,
    blockFactor: { removeOrderCTA, ctaTranslation },
  };
}
