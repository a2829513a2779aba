/*
 * Turns the response of a refused or unpaid order into the texts of its popup, and draws the
 * usable error entries out of it for monitoring as well.
 */
import { responseStatus } from '@/config/codes/responseStatus';
import type { OrderResponse } from '@/features/rewardOrders/types';
import type { Translations } from '@/translations/useTranslation';
import { isRecord } from '@/utils/isRecord';

/**
 * Anything but an array gives no errors, and entries that are not records are dropped, so callers
 * can destructure each one.
 */
export const errorsOf = ({ errors }: OrderResponse) => (Array.isArray(errors) ? errors.filter(isRecord) : []);

/** What the popup says of an order that was refused or not paid. A code may come as a text or as a number. */
export function placeOrderFailure(response: OrderResponse, texts: Translations['PlaceRewardOrderViewTranslation']) {
  // A missing code becomes 'undefined', which finds no reason and leads to the general text.
  const code = String(response.errorCode);
  const isSoldOut =
    code === String(responseStatus.CONFLICT) ||
    errorsOf(response).some(({ statusCode }) => statusCode === responseStatus.DIGITAL_CODE_OUT_STOCK);
  const isOverQuota = code === responseStatus.QUOTA_LIMIT_EXCEEDED;
  const reasons: Readonly<Record<string, string>> = {
    [responseStatus.QUOTA_LIMIT_EXCEEDED]: texts.RewardOrderSummary_QuotaLimitExceeded_ErrorPopup_Description,
    [responseStatus.MAY_HAVE_ARRIVED]: texts.RewardOrderSummary_MayHaveArrived_ErrorPopup_Description,
  };
  // Being sold out overrides a reason found by code.
  return {
    errorTitle: isSoldOut
      ? texts.Out_Of_Stock_Title
      : texts.Authentication_Sorry_we_could_not_complete_your_request_label,
    errorDesc: (!isSoldOut && reasons[code]) || texts.Authentication_registration_try_again,
    isOverQuota,
  };
}
