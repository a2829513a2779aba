/*
 * Finds one reward by the id in the route, loads the catalogue if it is missing, and returns what
 * a detail screen draws and calls. The raw item comes from the store and is priced by `getReward`;
 * the checkout hook supplies the bag that `handleAddToBag` joins it to. `joinBag` decides what a
 * tap does, and the outcome shows as the open bag, an overlay or the popup for earning points.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { stackViews, views } from '@/config/routes/views';
import { joinBag } from '@/features/rewards/bag/joining';
import { selectBalance, selectRewardCartType } from '@/features/rewards/bag/selectors';
import { isCatalogueMissing, selectCatalogueStatus } from '@/features/rewards/catalogue';
import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import type { LoadState } from '@/hooks/loading/loadState';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { recorder } from '@/platform/recorder';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useReward } from './useReward';
import { useRewardCart } from './useRewardCart';
import { useRewardCheckout } from './useRewardCheckout';

/** One reward in full, and its way into the bag. */
export function useRewardProof() {
  const { rewardId } = useRoute<RouteProp<RouteParameters, 'RewardDetails'>>().params;
  const { getState } = useAppStore();
  const { RedirectToView } = useNavigate();
  const { handleAddToBasket } = useRewardCart();
  const { getReward, getAllRewards, ...rewards } = useReward();
  const checkout = useRewardCheckout();
  const balance = useAppSelector(selectBalance);
  const cartType = useAppSelector(selectRewardCartType);
  const [showOverlay, setShowOverlay] = useState(false);

  // A link brings the id as text.
  const listed = useAppSelector(state => state.reward.rewards?.find(({ id }) => String(id) === String(rewardId)));
  // Stays undefined until the catalogue holds the id, so callers must allow for a missing reward.
  const reward = useMemo(() => listed && getReward(listed), [listed, getReward]);

  // A link can open it before anybody has asked for the catalogue.
  useAskAgain(
    useCallback(
      occasion => {
        // Reads the store at the moment of asking, so a catalogue that another screen has loaded
        // is not fetched twice. A load on the 'return' occasion fails quietly; on other occasions
        // the user sees the error.
        if (!isCatalogueMissing(getState())) return;
        getAllRewards({ request: defaultRewardsRequest, isQuiet: occasion === 'return' });
      },
      [getState, getAllRewards],
    ),
  );

  const status = useAppSelector(selectCatalogueStatus);
  const tryAgain = () => void getAllRewards({ request: defaultRewardsRequest });
  // A failure is swapped for a record with the retry; other statuses pass through as they are.
  const loadState: LoadState = status === 'failed' ? { tryAgain } : status;

  function handleShowRewardsBag() {
    checkout.handleShowRewardsBag();
    recorder.event('screen_view', { screen_name: 'RewardBag' });
  }

  function handleAddToBag() {
    if (!reward) return;
    // The second tap of a double one comes before the bag covers the button.
    if (checkout.showBag && checkout.cartRewards.some(({ id }) => id === reward.id)) return;
    const { verdict, lacksPoints } = joinBag(reward, { ...checkout, cartType, balance });
    // The bag opens through the callback of the adding, not beside it.
    if (verdict === 'added') handleAddToBasket({ id: reward.id, item: reward, callBack: handleShowRewardsBag });
    if (verdict === 'held') handleShowRewardsBag();
    if (verdict === 'mixed') setShowOverlay(true);
    // Apart from the verdict, so this popup can come on top of any of the three outcomes above.
    if (lacksPoints) rewards.handleShowEarnRewardsModal();
  }

  const openCatalogue = (params?: RouteParameters['RewardsCatalogue']) =>
    RedirectToView(stackViews.rewardsTab, {
      screen: views.rewards,
      params: { screen: views.rewardsCatalogue, params },
    });

  return {
    reward,
    loadState,
    checkout,
    handleShowRewardsBag,
    handleAddToBag,
    // Going back asks the catalogue to reset, whereas browsing passes no parameters.
    handleBack: () => openCatalogue({ resetToDefault: true }),
    handleBrowse: () => openCatalogue(),
    showOverlay,
    handleHideOverlay: () => setShowOverlay(false),
    earnPopup: {
      visible: rewards.showEarnRewardsPopUp,
      onConfirm: rewards.handleRedirectToShowMore,
      onFooterLinkBtnPress: rewards.handleRedirectToHome,
      onCloseModal: () => rewards.handleEarnRewardsModal(false),
    },
  };
}
