/*
 * Renders one reward in the bag: picture, title, points, a bin button and a quantity stepper. The
 * reward and the points left come in as props, while deletion goes through useRewardCart by id.
 * The stepper is given the id and an add lock computed here, with null for its item. A pre-order
 * voucher also gets a mark laid over the card's corner.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { CircleButton } from '@/components/atoms/CircleButton';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { Text } from '@/components/atoms/Text';
import { RewardsType } from '@/config/codes/rewardTypes';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { useRewardCart } from '@/features/rewards/hooks/useRewardCart';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import type { PricedCartReward } from '@/pricing/loyalty/types';
import { images } from '@/resources/images';
import type { Translations } from '@/translations/useTranslation';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

interface RewardBagCardProps {
  data: PricedCartReward;
  translate: Translations['Translate'];
  /**
   * The reward's points are compared with this; with top-up enabled it has no effect on the add
   * button.
   */
  remainingPoints: number;
  isTopUpEnabled: boolean;
  currentLanguageCode: string;
  style?: StyleProp<ViewStyle>;
}

/** A line of the reward bag. */
export function RewardBagCard({
  data,
  translate,
  remainingPoints,
  isTopUpEnabled,
  currentLanguageCode,
  style,
}: RewardBagCardProps) {
  // The bin passes just the id to the cart, so the line's quantity plays no part in the call made
  // here.
  const { handleDeleteItem } = useRewardCart();
  // The default covers undefined only. A reward of 0 points passes the balance check for any
  // remaining balance of 0 or more.
  const { id, points = 0 } = data;
  // Blocks adding in two cases. Without top-up, a reward of 500 points with 300 left is blocked,
  // while one of exactly 300 isn't. A bonus reward is blocked at quantity 1, whatever the balance
  // or the top-up setting.
  const disableAdd = (!isTopUpEnabled && points > remainingPoints) || (isBonusReward(data) && data.quantity === 1);
  return (
    <ProductCardWrapper wrapperStyle={[styles.card, style]}>
      {data.rewardType?.toLowerCase() === RewardsType.PreOrderVoucher && (
        <FastImage
          source={images.digitalCouponIcon}
          isSourceVisible
          imageWrapperStyle={styles.mark}
          testID="digital_coupon_icon"
        />
      )}
      <ProductCardContentWrapper>
        <View testID={`vw_basket_reward_detail_${id}`} accessibilityLabel={`vw_reward_detail_${id}`} style={styles.row}>
          <FastImage imagePath={data.thumbnailImage} imageWrapperStyle={styles.picture} />
          <View style={styles.texts}>
            <Text testID={`txt_basket_reward_left_detail_title_${id}`} numberOfLines={2} style={styles.name}>
              {textIn(data.title, currentLanguageCode)}
            </Text>
            <Text testID={`txt_basket_reward_detail_price_${id}`} style={styles.price}>
              {data.totalPointDisplay}
            </Text>
          </View>
          <CircleButton
            iconType={Icon.Types.FontAwesome}
            iconName="trash-o"
            onPress={() => handleDeleteItem({ id })}
            testID={`bin_${id}`}
          />
        </View>
      </ProductCardContentWrapper>
      <View {...identified(`vw_reward_add_to_basket_${id}`)} style={styles.stepper}>
        <AddToBasket
          isRewardBasket
          id={id}
          item={null}
          hideSoldMultipleLabel
          disableAdd={disableAdd}
          translate={translate}
          testIDContext="reward_bag"
          minusButtonTestID="decrease_reward_quantity"
          plusButtonTestID="increase_reward_quantity"
        />
      </View>
    </ProductCardWrapper>
  );
}
