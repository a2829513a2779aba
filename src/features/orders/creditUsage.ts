/*
 * Turns a store's credit limit and use into a warning level with matching colours and icons.
 * getCreditUsage works out the level, and getCreditUsageDetails adds the look.
 */
import { CREDIT_THRESHOLD } from '@/config/constants/orders';
import { getCreditUsage } from '@/features/session/stores/credit';
import { color } from '@/theme/color';

export const redCredit = {
  fillColor: color._DA291C,
  bgColor: color._FCEBEA,
  alertIcon: 'alert-octagon',
  notifyIcon: 'close-circle-outline',
} as const;

export const amberCredit = {
  fillColor: color._ED8B00,
  bgColor: color._FFF2D9,
  fillBg: color._FFEBC6,
  alertIcon: 'alert-triangle',
  notifyIcon: 'warning-outline',
} as const;

/**
 * Naming fillBg as undefined for red lets callers read it without first telling the two looks
 * apart.
 */
export type CreditLook = (typeof redCredit & { fillBg?: undefined }) | typeof amberCredit;

export type CreditUsageDetails = Partial<CreditLook> & {
  /** The level that is worth a warning. */
  creditUsed: ReturnType<typeof getCreditUsage>['creditUsage'];
  percentUsage?: string | null;
};

/** How much of its credit a store has used, with the colours and icons of that level. */
export function getCreditUsageDetails(
  limit: number | null | undefined,
  used: number | null | undefined,
  coloursNormalLevel = false,
): CreditUsageDetails {
  const { creditUsage: level, percentUsage } = getCreditUsage(limit, used);
  if (!level) return { creditUsed: null };
  // The normal level keeps its percentage but reports creditUsed as null, so it raises no warning
  // even when it is coloured amber.
  if (level === CREDIT_THRESHOLD.NORMAL)
    return { ...(coloursNormalLevel ? amberCredit : {}), creditUsed: null, percentUsage };
  // Any level that is neither normal nor eighty ends up red.
  return { ...(level === CREDIT_THRESHOLD.EIGHTY ? amberCredit : redCredit), creditUsed: level, percentUsage };
}
