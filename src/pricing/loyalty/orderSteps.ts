/*
 * Decides from the type of a reward, and for payment cards partly from their format, which step
 * indicators an order shows.
 */
import { RewardsType, VisaRewardType } from '@/config/codes/rewardTypes';

type RewardType = string | null | undefined;

/**
 * Looks at the type alone, so a card counts here whatever its format.
 */
const mayBeShipped = (type: RewardType) => type === RewardsType.VisaCards || type === RewardsType.TangibleProducts;

export function isStepperIndicatorVisible(type: RewardType, cardFormat?: string | null): boolean {
  // A missing format counts as not physical.
  if (type === RewardsType.VisaCards) return cardFormat === VisaRewardType.physical;
  return type === RewardsType.Cash || type === RewardsType.TangibleProducts;
}

export const isCompleteStepIndicatorEnable = (type: RewardType, whenShipped = true, otherwise = false) =>
  mayBeShipped(type) ? whenShipped : otherwise;

export const getPlaceRewardOrderParametersDetails = (type: RewardType) => ({ hideStepper: !mayBeShipped(type) });
