/*
 * Draws the shell that history rows share and the text lines that go inside it. The frame holds no
 * open state: it gets isExpanded, reports a press on the chevron through onToggle, and leaves it
 * to the caller to pass other children. A HistoryLine may sit inside another, where React Native
 * sets it as a run of the same paragraph, so part of a line can have its own look.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { Text } from '@/components/atoms/Text';
import type { RewardHistoryRow } from '@/features/redeemedRewards/rows';
import { images } from '@/resources/images';
import { share } from '@/theme';

import { styles } from './styles';

interface HistoryRowFrameProps {
  reward: RewardHistoryRow;
  isExpanded: boolean;
  onToggle: () => void;
  /** The lines below the name. */
  children: ReactNode;
}

/** What every row of the history has: picture, name and the chevron that opens it. */
export function HistoryRowFrame({ reward, isExpanded, onToggle, children }: HistoryRowFrameProps) {
  const { id } = reward;
  // Names both the icon and its test id, so a closed row has chevron-down under the id icon-down,
  // which tests press to open it.
  const direction = isExpanded ? 'up' : 'down';
  return (
    <ProductCardContentWrapper>
      <View style={styles.pictureColumn}>
        <View>
          <FastImage imagePath={reward.imageURL} imageWrapperStyle={styles.picture} testID={id} />
          {reward.isPreOrderVoucher && (
            <FastImage
              source={images.digitalCouponIcon}
              isSourceVisible
              imageWrapperStyle={styles.tag}
              testID="digital_coupon_icon"
            />
          )}
          {reward.isBonusProduct && (
            <FastImage
              source={images.bonusRewardHistoryIcon}
              isSourceVisible
              imageWrapperStyle={styles.tag}
              testID="bonus_Reward_HistoryIcon"
            />
          )}
        </View>
      </View>
      <View {...identified(`vw_reward_history_card_${id}`)} style={styles.details}>
        <Text testID={`txt_reward_history_left_detail_title_${id}`} numberOfLines={2} style={styles.name}>
          {reward.name}
        </Text>
        {children}
      </View>
      <Pressable onPress={onToggle} hitSlop={12} style={styles.chevron}>
        <Icon type={Icon.Types.Entypo} name={`chevron-${direction}`} size={share(6)} testID={`icon-${direction}`} />
      </Pressable>
    </ProductCardContentWrapper>
  );
}

interface HistoryLineProps {
  /** Of the test id, between its common start and the row's id. */
  name: string;
  id: string;
  look?: keyof typeof looks;
  /**
   * Printed before the children with a colon, which the component adds itself.
   */
  label?: string;
  children?: ReactNode;
}

/**
 * Each look is laid over the basic line style and replaces only what it sets: alarm changes font
 * and colour but keeps the size. Plain is undefined, which a style array ignores.
 */
const looks = {
  plain: undefined,
  alarm: styles.alarm,
  warning: styles.warning,
  pale: styles.pale,
  strong: styles.strong,
  large: styles.large,
};

export type LineLook = keyof typeof looks;

/** A line of a row, or a run within one. */
export function HistoryLine({ name, id, look = 'plain', label, children }: HistoryLineProps) {
  // The space after the colon depends on there being children. Label 'Code' with child 'A1' reads
  // 'Code: A1', and without children it reads 'Code:'. Without a label, only the children are
  // printed.
  return (
    <Text testID={`txt_reward_history_${name}_${id}`} style={[styles.line, looks[look]]}>
      {label !== undefined && `${label}:${children === undefined ? '' : ' '}`}
      {children}
    </Text>
  );
}
