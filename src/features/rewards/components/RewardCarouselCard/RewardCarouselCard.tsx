/*
 * Shows rewards in a carousel whose data is a list of pages, each an array of rewards. Grouping
 * them into pages is up to the caller; the shared card settings pass unchanged through page and
 * card.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { identified } from '@/components/atoms/identified';
import { RewardCard } from '@/features/rewards/components/RewardCard';
import type { RewardCardContentProps } from '@/features/rewards/components/RewardCardContent/RewardCardContent';
import type { FormattedReward } from '@/features/rewards/types';

import { styles } from './styles';

type CardSettings = Pick<
  RewardCardContentProps,
  'translate' | 'currentLanguageCode' | 'redirectToView' | 'redirectFromHome'
>;

/**
 * Expects at most two rewards, because each cell takes half the width. The first gets the wide
 * margin on its left, any later one on its right; a page with one reward leaves its other half
 * blank.
 */
const RewardCarouselCardItem = memo(function RewardCarouselCardItem({
  item,
  ...settings
}: CardSettings & { item: FormattedReward[] }) {
  return (
    <View testID="carousel-reward-card-container" style={styles.page}>
      {item.map((reward, place) => (
        <View
          key={`#carouselCard_${reward.id}`}
          {...identified(`carousel-reward-card-item_${place}`)}
          style={styles.cell}
        >
          <RewardCard {...settings} data={reward} style={place === 0 ? styles.first : styles.second} />
        </View>
      ))}
    </View>
  );
});

/** Rewards to swipe through, two on a page. */
export function RewardCarouselCard({ rewards, ...settings }: CardSettings & { rewards: FormattedReward[][] }) {
  return <Carousel data={rewards} carouselItem={({ item }) => <RewardCarouselCardItem {...settings} item={item} />} />;
}
