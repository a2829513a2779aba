import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { useEnv } from '@/config/build';
import { showPricesWithOutTaxDetails } from '@/config/byMarket/marketRules';
import { AppImagesId } from '@/config/constants/images';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { useLanguage } from '@/content/useLanguage';
import { earnsPoints, estimatedPointsOf, pointsText } from '@/features/checkout/points';
import { summaryRows } from '@/features/checkout/summary';
import { isRewardsProductAdded } from '@/features/redeemedRewards/rewardCounts';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

function usePointsTag() {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode: languageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  const { ClubLoyalty_Program } = useFeatureFlagHook();
  const { getAppImagesById } = useAppImage();
  const { showPromoPointsDeliveryMsg } = useFeatureFlags(useEnv().API_SITE_ID);
  const points = useAppSelector(estimatedPointsOf);
  const promoPoints = useAppSelector(state =>
    showPromoPointsDeliveryMsg ? state.productCart.promoRewardPoints : undefined,
  );
  if (!useAppSelector(earnsPoints)) return undefined;

  return {
    ClubLoyalty_Program,
    totalRewardPoints: points,
    pointFormat,
    imgSourceUrl: getAppImagesById(AppImagesId.PointsEarnedImage) ?? undefined,
    description: pointsText(points, { texts, pointFormat, languageCode, promoPoints, hasBadge: ClubLoyalty_Program }),
    showPromoOrderMessages: Boolean(promoPoints),
    orderPointsMessage: getMessageFromTemplate(texts.Checkout_Points_Delivery_Order, {
      orderPoints: pointFormat(points),
    }),
    promoPointsMessage: getMessageFromTemplate(texts.Checkout_Points_Delivery_Promo, {
      promoPoints: pointFormat(promoPoints ?? 0),
    }),
  };
}

export function useProductSummaryList(showDeposits: boolean) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  const { API_SITE_ID: siteId } = useEnv();
  const summary = useAppSelector(state => state.productCart.foodSummaryDataValue.checkoutSummary);
  const lines = useAppSelector(state => state.productCart.foodsProducts.cartproducts);
  const hasRewards = isRewardsProductAdded(useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT), lines);
  const saves = !showPricesWithOutTaxDetails(siteId) && Number(summary.totalSave) > 0;

  return {
    rows: summaryRows(summary, { siteId, showDeposits, hasRewards, texts, currencyFormat }),
    saving: saves ? currencyFormat(summary.totalSave) : undefined,
    onlineDiscount: summary.isOnlineDiscountApplied
      ? getMessageFromTemplate(texts.Fixed_Discount_Message, { X: summary.onlineDiscountInPercent })
      : undefined,
    pointsTag: usePointsTag(),
  };
}
