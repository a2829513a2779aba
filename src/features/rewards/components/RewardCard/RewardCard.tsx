/*
 * Wraps a reward's content in a carousel card and derives its colours from the reward itself.
 * Stock outranks the bonus kind for the button, so a sold-out bonus reward keeps the tinted
 * background but has a grey button and a faded picture. The memo skips renders while the props
 * stay shallowly equal.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { CarouselCard } from '@/components/atoms/CarouselCard';
import { RewardCardContent } from '@/features/rewards/components/RewardCardContent';
import type { RewardCardContentProps } from '@/features/rewards/components/RewardCardContent/RewardCardContent';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';

import { styles } from './styles';

/**
 * The two button styles are left out because they're computed here, so a caller can't set them.
 */
interface RewardCardProps extends Omit<RewardCardContentProps, 'buttonStyle' | 'btnTextStyle'> {
  /** Its place in the list. */
  style?: StyleProp<ViewStyle>;
}

/** A reward in the catalogue or on Home. Bonus rewards are purple, what is sold out is pale. */
export const RewardCard = memo(function RewardCard({ style, ...content }: RewardCardProps) {
  const { thumbnailImage, rewardType, inStock } = content.data;
  const isBonus = isBonusReward(content.data);
  return (
    <CarouselCard
      imageUri={thumbnailImage}
      rewardType={rewardType}
      cardStyle={[styles.card, isBonus && styles.tinted, style]}
      imageContainerStyle={isBonus && styles.tinted}
      imageStyle={[styles.picture, !inStock && styles.pale]}
    >
      <RewardCardContent
        {...content}
        buttonStyle={inStock ? isBonus && styles.bonusButton : styles.greyButton}
        btnTextStyle={!inStock && styles.greyText}
      />
    </CarouselCard>
  );
});
