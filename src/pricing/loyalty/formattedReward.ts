/*
 * Turns a reward of the catalogue into the form that the screens show, with its price as text and,
 * where the top-up is on, the split between points and money. The split is worked out first, since
 * both texts and the top-up fields depend on it. Two rewards shown side by side each count on the
 * same balance, so their top-ups must not be added up.
 */
import { RewardsType } from '@/config/codes/rewardTypes';
import { LanguageCodes } from '@/config/constants/screens';
import type { FormattedReward, RewardCatalogueItem } from '@/features/rewards/types';
import type { Texts } from '@/filters/filterTypes';
import { getPointTextForPoland } from '@/translations/pointsTexts';

import { CalculateTopUpValue, moneyText, pointsText } from './topUp';
import type { TopUpSettings } from './types';

/** For rewards as sent and as formatted, which differ in the case of their type. */
export const isBonusReward = (reward: { rewardType?: string | null } | null | undefined) =>
  reward?.rewardType?.toLowerCase() === RewardsType.BonusProducts.toLowerCase();

/** Prices the reward on its own against the whole balance; a balance of null skips the top-up. */
export function getRewardFormattedData(
  reward: RewardCatalogueItem,
  balance: number | null = 0,
  settings: TopUpSettings = {},
  languageCode = '',
  texts: Texts<'Points_Keys'> = {},
): FormattedReward {
  // Missing points count as 0 in the sums and texts, while the returned `points` stays as it was
  // sent.
  const points = reward.points ?? 0;
  const taxRate = reward.taxRate ?? 0;
  // Undefined means that no split was made; the amounts are then undefined too, and `topUpPoints`
  // is 0.
  const topUp =
    settings.enabled && balance !== null
      ? CalculateTopUpValue(balance, points, settings.pointsPerCurrencyUnit, taxRate)
      : undefined;
  const topUpAmountDisplay = topUp ? moneyText(topUp.topUpAmount, settings) : '';

  function priceText() {
    // The mixed text appears only when money is due. A split with an amount of 0 falls through to
    // the plain text, the only one with a Polish wording of its own.
    if (topUp && topUp.topUpAmount > 0) return `${pointsText(topUp.points, settings)} + ${topUpAmountDisplay}`;
    const text = pointsText(points, settings);
    return languageCode === LanguageCodes.pl_PL ? getPointTextForPoland(points, texts, text) : text;
  }

  // The type is put into lower case, so compare it without regard to case.
  return {
    id: reward.id,
    productId: reward.productId,
    rewardId: reward.rewardId,
    details: reward.detail,
    title: reward.title,
    shortDescription: reward.shortDescription,
    longDescription: reward.longDescription,
    thumbnailImage: reward.thumbnailImage,
    additionalImages: reward.additionalImages,
    tags: reward.tags,
    points: reward.points,
    value: reward.value,
    inStock: reward.inStock,
    rewardType: reward.rewardType?.toLowerCase(),
    mainCategory: reward.mainCategory,
    rewardCode: reward.rewardCode,
    showOnHomePage: reward.showOnHomePage,
    subCategory: reward.subCategory,
    taxRate,
    topUpTax: topUp?.topUpTax,
    topUpAmountWithoutTax: topUp?.topUpAmountWithoutTax,
    topUpAmount: topUp?.topUpAmount,
    topUpPoints: topUp?.points ?? 0,
    pointsDisplay: priceText(),
    topUpAmountDisplay,
    price: reward.price,
  };
}
