/*
 * Shows the lines of a redeemed product inside a history row. The closed row has only the order
 * date and the quantity; opening it adds the expiry date, the status and the order number.
 * getRewardExpireStatus works out the expiry from the stored status and date, and its result
 * drives the looks and can replace the status text.
 */
import { Text } from '@/components/atoms/Text';
import { RewardStatus } from '@/config/codes/rewardTypes';
import type { LineLook } from '@/features/redeemedRewards/components/HistoryRowFrame';
import { HistoryLine } from '@/features/redeemedRewards/components/HistoryRowFrame';
import { getRewardExpireStatus } from '@/features/redeemedRewards/expiry';
import type { RewardHistoryRow } from '@/features/redeemedRewards/rows';
import type { Translations } from '@/translations/useTranslation';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';

/**
 * Looks by status. The key type admits undefined, so a reward without a status can be looked up
 * without a check and finds nothing. Keys must match exactly, including case.
 */
const looks = new Map<string | undefined, LineLook>([
  [RewardStatus.Expired, 'alarm'],
  [RewardStatus.ExpiredSoon, 'warning'],
  [RewardStatus.Redeemed, 'strong'],
  [RewardStatus.Used, 'plain'],
  [RewardStatus.Delivered, 'plain'],
  [RewardStatus.Cancelled, 'alarm'],
]);

/**
 * Narrows the keys to translations with this prefix, so a misspelt name in the table below fails
 * to compile.
 */
type StatusText = Extract<keyof Translations['Translate'], `RewardProductsCatalogue_reward_product${string}`>;

/**
 * Keys are in lower case because the status is lowered before the lookup.
 */
const statusTexts = new Map<string | undefined, StatusText>([
  ['used', 'RewardProductsCatalogue_reward_product_status_used'],
  ['redeemed', 'RewardProductsCatalogue_reward_product_status_redeemed'],
  ['expired', 'RewardProductsCatalogue_reward_products_status_expired'],
  ['delivered', 'RewardProductsCatalogue_reward_products_status_delivered'],
  ['cancelled', 'RewardProductsCatalogue_reward_products_status_cancelled'],
]);

interface HistoryDetailsProps {
  reward: RewardHistoryRow;
  translate: Translations['Translate'];
  isExpanded: boolean;
}

/** The lines of a redeemed product, which waits for an order until it expires. */
export function RewardOrderStatusFreeGoods({ reward, translate: texts, isExpanded }: HistoryDetailsProps) {
  const { id, rewardStatus, rewardExpirationDate } = reward;
  // An empty string means there is nothing to say about expiry. The date's look is then undefined,
  // which HistoryLine turns into plain, and the status line falls back to rewardStatus for its
  // look.
  const expiry = getRewardExpireStatus(reward);
  // Nearness to the end wins over the stored status: a 'redeemed' product within the warning
  // period reads as expiring soon. A status that the table lacks gives undefined, and the status
  // line is left out.
  const status =
    expiry === RewardStatus.ExpiredSoon
      ? 'RewardProductsCatalogue_reward_products_status_expires_soon'
      : statusTexts.get(rewardStatus?.toLowerCase());
  return (
    <>
      {isExpanded && !!rewardExpirationDate && (
        <HistoryLine name="date_label_order_on" id={id}>
          <Text>{texts.RewardProductsCatalogue_expires_on} </Text>
          <HistoryLine name="status_lbl" id={id} look={looks.get(expiry)}>
            {GetDate(rewardExpirationDate, DateFormat.DDMMYYYY)}
          </HistoryLine>
        </HistoryLine>
      )}
      <HistoryLine name="date_label_order_on" id={id} label={texts.YourRewardsView_Ordered_On}>
        {reward.displayOrderDate}
      </HistoryLine>
      <HistoryLine name="qty_label" id={id} label={texts.YourRewardsView_Quantity}>
        {reward.quantity}
      </HistoryLine>
      {isExpanded && status && (
        <HistoryLine name="status_lbl" id={id} label={texts.YourRewardsView_Order_status}>
          <HistoryLine name="status_lbl" id="reward_order" look={looks.get(expiry || rewardStatus) ?? 'large'}>
            {texts[status]}
          </HistoryLine>
        </HistoryLine>
      )}
      {isExpanded && (
        <HistoryLine name="order_no_lbl" id={id} label={texts.YourRewardsView_Order_Number}>
          {reward.orderNumber}
        </HistoryLine>
      )}
    </>
  );
}
