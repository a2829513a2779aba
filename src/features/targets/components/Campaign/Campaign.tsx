/*
 * Shows a store's campaigns as cards in a looping carousel. The props besides the list, meaning
 * the handlers and the test id, are handed unchanged to each card. Since the component is
 * memoised, handlers that keep their identity save it from drawing again.
 */
import { memo } from 'react';

import { Carousel } from '@/components/atoms/Carousel';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { targetTypes } from '@/config/codes/targetTypes';
import type { CampaignCardProps } from '@/features/targets/components/CampaignFrame';
import { LayeredTargetCampaignCard } from '@/features/targets/components/LayeredTargetCampaignCard';
import { TargetCampaignCard } from '@/features/targets/components/TargetCampaignCard';
import { isCampaign } from '@/pricing/targets/lists';
import type { TargetModel } from '@/pricing/targets/types';

import { styles, widths } from './styles';

interface CampaignProps extends Omit<CampaignCardProps, 'target'> {
  targetToShow: TargetModel[];
}

/** The store's campaigns, to swipe through. */
export const Campaign = memo(function Campaign({ targetToShow, ...card }: CampaignProps) {
  // A lone campaign gets no carousel widths and its own padding instead. An empty list is treated
  // the same way.
  const hasSeveral = targetToShow.length > 1;

  function cardOf({ item }: { item: TargetModel }) {
    // Only the layered type has a card of its own; other campaigns share the plain one. An item
    // that is no campaign gives false, which React draws as nothing.
    const Card = item.targetType === targetTypes.layeredTarget ? LayeredTargetCampaignCard : TargetCampaignCard;
    return isCampaign(item) && <Card key={item.id} {...card} target={item} />;
  }

  return (
    <CarouselSection
      renderCarouselCard={() => (
        <Carousel
          testID={card.testID}
          loop
          data={targetToShow}
          carouselItem={cardOf}
          widths={hasSeveral && widths}
          containerStyle={styles.carousel}
          itemContainerStyle={!hasSeveral && styles.onlyCard}
          dotContainerStyle={styles.dot}
          inactiveDotStyle={styles.inactiveDot}
          paginationStyle={styles.dots}
        />
      )}
    />
  );
});
