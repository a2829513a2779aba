import type { FormattedReward } from '@/features/rewards/types';
import type { CurrencySettings } from '@/pricing/money';

/** How missing points are priced in money, and how such a price is written. */
export interface TopUpSettings extends Partial<Pick<CurrencySettings, 'currencyType' | 'currencyCode'>> {
  enabled?: boolean;
  /** Here the money that one point costs. Absent it counts as 1; with null, missing points cost nothing. */
  pointsPerCurrencyUnit?: number | null;
  pointsLabel?: string;
}

/** The market's settings, with the address of its payment page. */
export type TopUpPaymentConfig = TopUpSettings &
  ({ enabled: true; URL: string } | { enabled: false; URL: string | boolean });

export interface TopUpValue {
  /** What is paid with points. */
  points: number;
  /** With tax; 0 when the balance covers the need, which leaves the two below absent. */
  topUpAmount: number;
  topUpAmountWithoutTax?: number;
  topUpTax?: number;
}

/** A line of the bag at checkout. */
export interface CartReward extends Partial<FormattedReward> {
  id: FormattedReward['id'];
  quantity: number;
}

/** With the top-up on, its top-up fields are those of the whole line after the balance was spent over the bag. */
export interface PricedCartReward extends CartReward {
  totalPointDisplay: string;
}
