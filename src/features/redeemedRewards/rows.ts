/*
 * Turns a redeemed reward from the order history into the row that the list shows.
 * `rewardHistoryRow` settles the status and kind first, then fills up the codes with placeholders,
 * gives each code its state and texts through `formatCoupon`, and last sums them up. The summary
 * needs the formatted codes, so it has to follow them. The current time is a parameter, which
 * makes the result depend on the arguments alone once it is given.
 */
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { RewardStatus, RewardsType, TurkeyRewardsType } from '@/config/codes/rewardTypes';
import type { RewardCoupon, RewardHistoryItem } from '@/features/orders/types';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import type { Translations } from '@/translations/useTranslation';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';
import { getTargetExpiresBtwDate } from '@/utils/daysUntil';
import { textIn } from '@/utils/texts';

export type CouponStatus =
  '' | typeof RewardStatus.Expired | typeof RewardStatus.ExpiredSoon | typeof RewardStatus.Pending;

interface StatusLine {
  text: string;
  statusType: CouponStatus;
}

interface FormattedCoupon extends RewardCoupon {
  statusType: CouponStatus;
  /** Follows the code in the list of codes. */
  statusText: string;
  /** Stands on the closed card of a reward that has no other code. */
  closedText: string;
}

export interface RewardHistoryRow extends Omit<RewardHistoryItem, 'name' | 'counponInfo'> {
  name: string;
  /** Translated. */
  orderStatus: string;
  isOrderCancelled: boolean;
  displayOrderDate: string;
  isPreOrderVoucher: boolean;
  isDalveroVoucher: boolean;
  isBonusProduct: boolean;
  /** Its kind is redeemed with codes. */
  isDigitalorPreOrder: boolean;
  /** With a placeholder for each code that is not issued yet. */
  counponInfo: FormattedCoupon[];
  /** Sums up two or more codes. */
  subTitle: StatusLine;
}

export interface RowSettings {
  texts: Translations['Translate'];
  language: string;
  isTurkey: boolean;
}

/** From so many days before its end a code or a product "expires soon". */
export const daysOfWarning = 30;

/** The day as the back end wrote it. Days are counted from this and never from a shown date, whose year may be another era's. */
const dayOf = (coupon: RewardCoupon) => coupon.codeExpiredDate?.slice(0, 10) ?? '';

const shown = (date: string) => GetDate(date, DateFormat.DDMMYYYY);

function formatCoupon(
  coupon: RewardCoupon,
  orderedOn: string,
  { texts, isTurkey }: RowSettings,
  now: Date,
): FormattedCoupon {
  // One text serves both places unless a separate one for the closed card is given.
  const saying = (statusType: CouponStatus, statusText: string, closedText = statusText) => ({
    ...coupon,
    statusType,
    statusText,
    closedText,
  });
  const day = dayOf(coupon);
  // A placeholder has no end day and is marked partial, so it must be caught before the general
  // case of a code without a day.
  if (!day && coupon.partial) return saying(RewardStatus.Pending, texts.YourRewardsView_Pending);
  if (!day) return saying('', isTurkey ? '' : orderedOn);

  const daysLeft = getTargetExpiresBtwDate(day, now);
  // The end day itself has 0 days left and is already expired. The negated comparison also sends
  // NaN here, which a plain `<= 0` would let through.
  if (coupon.expired || !(daysLeft > 0)) return saying(RewardStatus.Expired, texts.YourRewardsView_Expired);
  // On 15 May a code ending 14 June has 30 days left and gets the warning; one ending 15 June has
  // 31 and shows its order date on the closed card.
  if (daysLeft > daysOfWarning) return saying('', shown(day), orderedOn);
  return saying(RewardStatus.ExpiredSoon, shown(day), `${texts.YourRewardsView_Expires_Soon}: ${shown(day)}`);
}

/**
 * A single code needs no summary, as its own `closedText` serves the closed card.
 */
function summaryOf(coupons: readonly FormattedCoupon[], { texts }: RowSettings): StatusLine {
  if (coupons.length < 2) return { text: '', statusType: '' };
  if (coupons.every(coupon => coupon.expired))
    return { text: texts.YourRewardsView_Expired, statusType: RewardStatus.Expired };
  // Days written as year, month, day sort as text in the order of time: of 2026-06-02 and
  // 2026-05-30 the second comes first. The filter makes a new array, so sorting leaves the row's
  // codes in their order.
  const [next] = coupons
    .filter(({ statusType }) => statusType === RewardStatus.ExpiredSoon)
    .sort((a, b) => dayOf(a).localeCompare(dayOf(b)));
  // With no code about to expire the summary stays empty.
  return { text: next?.closedText ?? '', statusType: next?.statusType ?? '' };
}

/**
 * Expects the status in lower case, as `rewardHistoryRow` passes it. A status outside the map
 * gives an empty text.
 */
function orderStatusText(status: string, { texts }: RowSettings): string {
  const known = new Map<string, string>([
    [ORDER_STATUS.INPROGRESS, texts.OrderHistory_order_history_in_progress],
    [ORDER_STATUS.DELIVERED, texts.OrderHistory_delivered],
    [ORDER_STATUS.RECEIVED, texts.OrderHistory_received],
    [ORDER_STATUS.PARTIALLY_DELIVERED, texts.OrderHistory_partially_delivered],
    [ORDER_STATUS.EMPTY, texts.OrderHistory_partially_delivered],
    [ORDER_STATUS.CANCELLED, texts.OrderHistory_cancelled],
  ]);
  return known.get(status) ?? '';
}

/** The row of one redeemed reward. Turkey has none for what is not delivered. */
export function rewardHistoryRow(
  item: RewardHistoryItem,
  settings: RowSettings,
  now = new Date(),
): RewardHistoryRow | undefined {
  const status = item.orderStatus.toLowerCase();
  if (settings.isTurkey && status !== ORDER_STATUS.DELIVERED) return undefined;

  // The names of both vocabularies are accepted in every market, so the kind does not depend on
  // `isTurkey`.
  const kind = item.rewardType?.toLowerCase();
  const isPreOrderVoucher = kind === RewardsType.PreOrderVoucher;
  const isDigitalCoupon = kind === RewardsType.DigitalCoupon || kind === TurkeyRewardsType.DigitalCoupon;
  const isDalveroVoucher = kind === RewardsType.DalveroVoucher || kind === TurkeyRewardsType.DalveroVoucher;

  const displayOrderDate = shown(item.orderDate);
  const orderedOn = `${settings.texts.YourRewardsView_Ordered_On}: ${displayOrderDate}`;
  const issued = item.counponInfo ?? [];
  // Three units with one code give two placeholders. With no code at all the length is 0, so a
  // reward without codes gets none; with more codes than units it is negative, which `Array.from`
  // treats as 0.
  const pending = Array.from({ length: issued.length && (item.quantity ?? 0) - issued.length }, () => ({
    expired: false,
    partial: true,
  }));
  // Issued codes come first and the placeholders after them.
  const counponInfo = [...issued, ...pending].map(coupon => formatCoupon(coupon, orderedOn, settings, now));

  return {
    ...item,
    name: textIn(item.name, settings.language),
    orderStatus: orderStatusText(status, settings),
    isOrderCancelled: status === ORDER_STATUS.CANCELLED,
    displayOrderDate,
    isPreOrderVoucher,
    isDalveroVoucher,
    isBonusProduct: isBonusReward(item),
    isDigitalorPreOrder: isPreOrderVoucher || isDigitalCoupon || isDalveroVoucher,
    counponInfo,
    subTitle: summaryOf(counponInfo, settings),
  };
}
