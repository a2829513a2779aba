/*
 * Draws one reward of the order as a card with its picture, name, points and quantity. A cash
 * reward is named by its formatted value and a translated text, while other kinds show their title
 * in the current language. A pre-order voucher gets a banner below that row.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Text } from '@/components/atoms/Text';
import { RewardsType } from '@/config/codes/rewardTypes';
import { useLanguage } from '@/content/useLanguage';
import { RewardKindBanners } from '@/features/rewards/components/RewardKindBanners';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { PricedCartReward } from '@/pricing/loyalty/types';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * memo compares props shallowly, so the card is skipped while line stays the same object; a line
 * changed in place would go on showing its old figures. A cash line without a value is shown as an
 * amount of 0.
 */
export const InfoCard = memo(function InfoCard({ line }: { line: PricedCartReward }) {
  const { PlaceRewardOrderViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { currencyFormat } = useCurrencyFormatter();
  const { id, rewardType } = line;
  return (
    <View testID={`vw_reward_order_summary_info_card_${id}`} style={styles.card}>
      <View style={styles.row}>
        <FastImage imagePath={line.thumbnailImage} imageWrapperStyle={styles.picture} testID={`img_filterIcon${id}`} />
        <Text style={styles.name}>
          {rewardType === RewardsType.Cash
            ? `${currencyFormat(line.value ?? 0)} ${texts.RewardOrderSummary_cash_reward_text}`
            : textIn(line.title, currentLanguageCode)}
        </Text>
        <View style={styles.figures}>
          <Text testID="rewards_card_points" style={styles.price}>
            {line.totalPointDisplay}
          </Text>
          <View style={styles.chip}>
            <Text style={styles.quantity}>{`${texts.Product_Quantity}: ${line.quantity}`}</Text>
          </View>
        </View>
      </View>
      {rewardType === RewardsType.PreOrderVoucher && <RewardKindBanners hasPreOrder hasBonus={false} />}
    </View>
  );
});
