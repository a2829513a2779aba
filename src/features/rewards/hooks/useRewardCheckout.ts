/*
 * Takes a bag of rewards through checkout and returns the handlers and popup props that a screen
 * needs for it, on top of the bag's figures. `handleCheckout` keeps a fixed order: settle a
 * reserved order, load the catalogue, test the limit, then ask for a code or open the summary.
 * Each of the first three stages can end the run early. The order view opens later, from the
 * callback given to `useRewardCodeStep`, with the reserved order that `handleCheckout` left in a
 * ref.
 */
import { useRef, useState } from 'react';

import { RewardsType } from '@/config/codes/rewardTypes';
import type { Nested } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { settleReservedOrderAction } from '@/features/orders/placing/reservedOrder';
import { useKnownBalance } from '@/features/points/hooks/useBalance';
import type { PlaceRewardOrderParams } from '@/features/rewardOrders/types';
import { bagFigures } from '@/features/rewards/bag/figures';
import { selectBalance, selectRewardCartType } from '@/features/rewards/bag/selectors';
import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useGlobal } from '@/hooks/useGlobal';
import { useReduxApi } from '@/hooks/useReduxApi';
import { getPlaceRewardOrderParametersDetails } from '@/pricing/loyalty/orderSteps';
import { useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useBagFigures } from './useBagFigures';
import { useBlockFactor } from './useBlockFactor';
import { useRewardCodeStep } from './useRewardCodeStep';
import { useRewardLoader } from './useRewardLoader';

export type RewardCheckoutState = ReturnType<typeof useRewardCheckout>;

/** The way from the bag through the limit and the code to the order. `RewardCheckout` draws it. */
export function useRewardCheckout() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const { getAllRewards, topUpPaymentConfig } = useRewardLoader();
  const limit = useBlockFactor();
  const figures = useBagFigures();
  useKnownBalance();
  const [showBag, setShowBag] = useState(false);
  // A ref and not state, because `handleCheckout` writes it and reads it again in the same run,
  // where a state value would still be that of the earlier render.
  const reserved = useRef<PlaceRewardOrderParams['reserved']>(undefined);
  const codeStep = useRewardCodeStep(() =>
    RedirectToView(views.placeRewardOrder, {
      ...getPlaceRewardOrderParametersDetails(selectRewardCartType(getState())),
      reserved: reserved.current,
    }),
  );

  async function handleCheckout() {
    setShowBag(false);
    // Drops what an earlier run left, so that a new checkout can't carry an old order into the
    // order view.
    reserved.current = undefined;
    // Points that the balance lacks would be charged in money.
    if (topUpPaymentConfig.enabled) {
      const settlement = await dispatchApi(settleReservedOrderAction);
      if (settlement.kind === 'failed') {
        dispatch(showOverlayAction({ msg: settlement.code }, true));
        return;
      }
      // Kinds other than 'failed' and 'unpaid' leave the ref empty, and checkout goes on as for a
      // fresh order.
      if (settlement.kind === 'unpaid') reserved.current = settlement.order;
    }
    // The limit and the value of a point come with the catalogue.
    if (!getState().reward.isCatalogueLoaded) {
      handleLoadingStart();
      await getAllRewards({ request: defaultRewardsRequest });
      handleLoadingStop();
    }
    // Read again here, as the awaits above may have changed both the bag and the catalogue.
    const state = getState();
    const lines = state.rewardCart.rewardsData;
    if (!state.reward.isCatalogueLoaded || lines.length === 0) return;
    // A reserved order skips the limit and the cash summary and goes straight to the code.
    if (reserved.current) {
      codeStep.start();
      return;
    }

    // Worked out from the lines just read, since `figures` dates from the render in which the run
    // began.
    const { points } = bagFigures(lines, selectBalance(state), topUpPaymentConfig).totalCheckoutPoints;
    if (!limit.handleRedeemReward(points)) return;
    // Cash rewards pass through the summary first; other types ask for the code at once.
    if (selectRewardCartType(state) === RewardsType.Cash) RedirectToView(views.rewardOrderSummary);
    else codeStep.start();
  }

  function leaveLimitFor(tab: Nested<'bottomTab'>) {
    limit.closeBlockFactorContainer();
    RedirectToView(views.MainTab, tab);
  }
  const goToRewards = () => leaveLimitFor(inTab(stackViews.rewardsTab, views.rewards).params);

  return {
    ...figures,
    isTopUpEnabled: topUpPaymentConfig.enabled,
    showBag,
    handleShowRewardsBag: () => setShowBag(true),
    handleCloseRewardsBag: () => setShowBag(false),
    handleCheckout,
    handleShowEarnPoints: () => RedirectToView(views.faq),
    limitPopup: {
      show: limit.showOverlayModal,
      description: limit.description,
      ...limit.blockFactor.ctaTranslation,
      goToOrder: limit.blockFactor.removeOrderCTA ? goToRewards : () => leaveLimitFor({ screen: stackViews.orderTab }),
      goToRewards,
      onClose: limit.closeBlockFactorContainer,
    },
    codeModal: codeStep.modal,
  };
}
