/*
 * Shows one redeemed reward as a card that opens and closes, and chooses which lines go into the
 * shared row frame. With the flag set, a reward of the product type gets the free goods lines;
 * others get a short or a long set, depending on the open state. Cancelled orders have their own
 * wording only where the country's feature table turns it on. The long set also lists the codes of
 * digital and pre-ordered rewards.
 */
import { useRecyclingState } from '@shopify/flash-list';
import { memo } from 'react';
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { RewardStatus, RewardsType } from '@/config/codes/rewardTypes';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { LineLook } from '@/features/redeemedRewards/components/HistoryRowFrame';
import { HistoryLine, HistoryRowFrame } from '@/features/redeemedRewards/components/HistoryRowFrame';
import { RewardOrderStatusFreeGoods } from '@/features/redeemedRewards/components/RewardOrderStatusFreeGoods';
import type { CouponStatus, RewardHistoryRow } from '@/features/redeemedRewards/rows';
import { links } from '@/platform/links';
import type { Translations } from '@/translations/useTranslation';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * The card is memoised and compares these props shallowly. A caller that builds a new reward or
 * translate object for each render makes the card render again each time.
 */
interface RewardHistoryCardProps {
  reward: RewardHistoryRow;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  /** Redeemed products are free goods of the next order. */
  freeGoodRewardFlag?: boolean;
}

/**
 * What the line components get. The free goods flag has done its work by then, and isCancelled
 * already combines the order's state with the country's setting.
 */
type Details = Omit<RewardHistoryCardProps, 'freeGoodRewardFlag'> & { isCancelled: boolean };

/**
 * Turns the state of a code into the look of its line. Record makes the compiler demand an entry
 * here for each value of CouponStatus.
 */
const looks: Record<CouponStatus, LineLook> = {
  '': 'plain',
  Expired: 'alarm',
  ExpiredSoon: 'warning',
  Pending: 'pale',
};

/** One redeemed reward, which opens to its order and its codes. */
export const RewardHistoryCard = memo(function RewardHistoryCard({
  freeGoodRewardFlag = false,
  ...props
}: RewardHistoryCardProps) {
  const { reward, translate } = props;
  // A card that the list reuses for another reward starts closed.
  const [isExpanded, setIsExpanded] = useRecyclingState(false, [reward.id]);
  // Without this feature a cancelled order is drawn like any other, with its status in the plain
  // look and its order number.
  const showsCancelled = addFeatureForCountry(
    keysForFeatureAddition.showCancelledRewardOrderStatusInRed,
    useEnv().API_SITE_ID,
  );
  // Both candidates are declared at module level, so their identity is stable between renders and
  // React replaces the lines only when the card opens or closes.
  const Lines = isExpanded ? OpenLines : ClosedLines;

  // The type is compared in lower case, so 'PRODUCT' and 'product' take the same branch if the
  // constant is lower case. A reward without a type goes to the ordinary lines.
  return (
    <ProductCardWrapper wrapperStyle={styles.card}>
      <HistoryRowFrame reward={reward} isExpanded={isExpanded} onToggle={() => setIsExpanded(!isExpanded)}>
        {freeGoodRewardFlag && reward.rewardType?.toLowerCase() === RewardsType.Product ? (
          <RewardOrderStatusFreeGoods reward={reward} translate={translate} isExpanded={isExpanded} />
        ) : (
          <Lines {...props} isCancelled={showsCancelled && reward.isOrderCancelled} />
        )}
      </HistoryRowFrame>
    </ProductCardWrapper>
  );
});

/**
 * Shared by the closed and the open card, so the order date has the same label and test id in
 * both.
 */
const OrderedOn = ({ reward, translate }: Details) => (
  <HistoryLine name="date_label_order_on" id={reward.id} label={translate.YourRewardsView_Ordered_On}>
    {reward.displayOrderDate}
  </HistoryLine>
);

const Quantity = ({ reward, translate }: Details) => (
  <HistoryLine name="qty_label" id={reward.id} label={translate.YourRewardsView_Quantity}>
    {reward.quantity}
  </HistoryLine>
);

/**
 * The short set puts the most useful fact in the place of the date. A single complete code shows
 * its closedText there; otherwise the order date stands there, unless the order counts as
 * cancelled. A cancelled order ends with its status in the alarm look.
 */
function ClosedLines(props: Details) {
  const { id, subTitle, counponInfo, orderStatus } = props.reward;
  // With no codes or with two or more, no single state can speak for the reward, so this stays
  // undefined and the order date is used.
  const onlyCode = counponInfo.length === 1 ? counponInfo[0] : undefined;
  return (
    <>
      {!!subTitle.text && (
        <HistoryLine name="left_detail_title" id={id} look={looks[subTitle.statusType]}>
          {subTitle.text}
        </HistoryLine>
      )}
      {onlyCode && !onlyCode.partial ? (
        <HistoryLine name="date_label_status" id={id} look={looks[onlyCode.statusType]}>
          {onlyCode.closedText}
        </HistoryLine>
      ) : (
        !props.isCancelled && <OrderedOn {...props} />
      )}
      <Quantity {...props} />
      {props.isCancelled && (
        <HistoryLine name="status_label" id={id} look="alarm">
          {orderStatus}
        </HistoryLine>
      )}
    </>
  );
}

/**
 * The long set starts with date and quantity, then splits. A cancelled order gets its status and
 * the reason in the user's language, with no order number and no codes; another order gets status,
 * number and, for digital or pre-ordered rewards, the codes.
 */
function OpenLines(props: Details) {
  const { reward, translate: texts } = props;
  const { id } = reward;
  return (
    <>
      <OrderedOn {...props} />
      <Quantity {...props} />
      {props.isCancelled ? (
        <>
          <HistoryLine name="order_no_lbl" id={id} label={texts.YourRewardsView_Order_status}>
            <HistoryLine name="status_lbl" id={id} look="alarm">
              {reward.orderStatus}
            </HistoryLine>
          </HistoryLine>
          <HistoryLine
            name="cancellationReason_lbl"
            id={id}
            label={texts.YourRewardsView_rewardOrderStatus_cancellationReason}
          >
            {textIn(reward.cancellationReason, props.currentLanguageCode)}
          </HistoryLine>
        </>
      ) : (
        <>
          <HistoryLine name="status_lbl" id={id} label={texts.YourRewardsView_Order_status}>
            {reward.orderStatus}
          </HistoryLine>
          <HistoryLine name="order_no_lbl" id={id} label={texts.YourRewardsView_Order_Number}>
            {reward.orderNumber}
          </HistoryLine>
          {reward.isDigitalorPreOrder && <CouponList {...props} />}
        </>
      )}
    </>
  );
}

/**
 * Draws one wrapping line for each code: label, then code or link, then state. The fs-mask class
 * on the wrapper covers the whole line and is what voucherCodes.test.tsx looks for, so new text
 * that reveals a code belongs inside it.
 */
function CouponList({ reward, translate: texts }: Details) {
  // The id comes from the reward and not from the code, so a reward with three codes gives three
  // views with the same test id. Tests have to query them as a list.
  const row = identified(`vw_reward_history_counponInfo_${reward.id}`);
  const line = { name: 'status_lbl', id: reward.id };
  const label = reward.isDalveroVoucher ? texts.YourRewardsView_Voucher_Code : texts.YourRewardsView_Code;
  // A code with a Url shows the site link in place of the code itself. Without one, code 'A1' with
  // a state text reads 'A1 -' before that text, and just 'A1' when there is none. A code about to
  // expire is plain here, though the closed card gives it the warning look.
  return reward.counponInfo.map(({ code, Url, partial, statusType, statusText }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a code that is not issued yet has nothing but its place.
    <View key={place} {...row} fsClass="fs-mask" style={styles.code}>
      <HistoryLine {...line} label={label} look={partial ? 'pale' : 'plain'} />
      {Url ? (
        <Text
          testID={`txt_reward_history_status_lbl_site_Link_${reward.id}`}
          onPress={() => links.open(Url)}
          style={styles.link}
        >
          {statusType !== RewardStatus.Expired && `${texts.YourRewardsView_Site_Link} -`}
        </Text>
      ) : (
        <HistoryLine {...line}>{code && statusText ? `${code} -` : code}</HistoryLine>
      )}
      <HistoryLine {...line} look={statusType === RewardStatus.ExpiredSoon ? 'plain' : looks[statusType]}>
        {statusText}
      </HistoryLine>
    </View>
  ));
}
