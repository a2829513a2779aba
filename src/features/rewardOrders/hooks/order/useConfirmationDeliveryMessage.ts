/*
 * Turns the answer to a reward order into the popup's content and button handlers. The
 * successMessage call picks texts and image from the kind of reward, the market, the store and the
 * first created order. A free good gets its own pair of buttons, and the other rewards leave
 * through the catalogue, so that the Rewards tab does not stay on the finished order.
 */
import { useGrowthBook } from '@growthbook/growthbook-react';
import { useState } from 'react';

import { RewardsType } from '@/config/codes/rewardTypes';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { successMessage } from '@/features/rewardOrders/order/successMessage';
import type { CardFormat, OrderResponse } from '@/features/rewardOrders/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { navigateHome, navigateToScreen } from '@/hooks/navigation/navigationRef';
import { useAppImage } from '@/hooks/useAppImage';
import { useAppSelector } from '@/state/hooks';

import { afterCatalogue, openBasket, openCatalogue } from './exits';

interface Ordered {
  kind: string | null;
  format: CardFormat | undefined;
  response: OrderResponse;
  close: () => void;
}

export type RewardSuccessMessage = ReturnType<typeof useConfirmationDeliveryMessage>;

/** What the popup after an order shows, and where its three controls lead. */
export function useConfirmationDeliveryMessage({ kind, format, response, close }: Ordered) {
  const { PlaceRewardOrderViewTranslation: texts, Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { isTurkey } = useLocalFeatureFlag();
  const growthBook = useGrowthBook();
  // Settled on the first render, so a flag that changes while the popup is open cannot swap its
  // texts and buttons.
  const [isFreeGood] = useState(
    () => kind === RewardsType.Product && growthBook.isOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT),
  );
  const storePermissions = useAppSelector(state => state.store.currentStore.permissions);
  const deliveryDate = useAppSelector(state => state.order.estimatedDeliveryDate?.internal?.deliveryDate);
  // The first created order alone counts. Without one the voucher code is an empty text and
  // goesElsewhere is undefined.
  const created = response.Internal?.[0];
  const voucherCode = String(created?.voucherCode ?? '');
  const goesElsewhere = created?.goesElsewhere;

  const { image, ...content } = successMessage(
    { kind, format, isTurkey, isFreeGood, goesElsewhere, voucherCode, deliveryDate, storePermissions },
    { ...texts, YourRewardsView_Site_Link: Translate.YourRewardsView_Site_Link },
  );
  // Builds a handler and does nothing yet. On a press the popup closes first, then afterCatalogue
  // resets the tab and opens the target in a later turn.
  const leaveFor = (open: () => void) => () => {
    close();
    afterCatalogue(open);
  };

  const buttons = isFreeGood
    ? {
        primaryBtnTitle: Translate.Easy_orders_cart_go_to_basket,
        secondaryBtnTitle: texts.Rewards_Catalogue_FreeGood_Redeem_Modal_LeftBtnText,
        handlePrimaryBtnClick: openBasket,
        handleSecondaryBtnClick: openCatalogue,
      }
    : {
        primaryBtnTitle: texts.Rewards_Catalogue_Redeem_Modal_Btn_label,
        secondaryBtnTitle: texts.ConfirmOrderModal_go_to_homepage_text,
        handlePrimaryBtnClick: leaveFor(() => navigateToScreen(views.yourRewardsView)),
        handleSecondaryBtnClick: leaveFor(navigateHome),
      };

  // The cross follows the second button: to the catalogue for a free good, and home for other
  // rewards.
  return {
    ...content,
    ...buttons,
    imgSourceUrl: getAppImagesById(image) ?? undefined,
    handleCrossBtnClick: buttons.handleSecondaryBtnClick,
    isFreeGood,
  };
}
