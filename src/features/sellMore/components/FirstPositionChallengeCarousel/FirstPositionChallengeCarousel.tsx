/*
 * Shows the steps as cards in a carousel, with their texts in the current language. The carousel
 * reports the slide it has snapped to, and that index is kept in state to align the slides when
 * there are only one or two. Each card is told its position and the number of cards, and derives
 * its badge and outer margins from them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { useWording } from '@/features/sellMore/hooks/useWording';
import type { ContentItem } from '@/state/global/types';
import { share } from '@/theme';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * An item takes about 80 percent of the slider, as 1 / 1.4 is 0.71 and share(9) adds 0.09, which
 * leaves room for the neighbouring cards to show.
 */
const widths = { sliderWidth: share(100), itemWidth: Math.round(share(100) / 1.4 + share(9)) };

/**
 * Gives a view the same string as test id and as accessibility label.
 */
const named = (testID: string) => ({ testID, accessibilityLabel: testID });
const part = (name: string) => `vw_first_position_carousel_${name}`;

/** How the first position is won, step by step. */
export function FirstPositionChallengeCarousel({ data }: { data: ContentItem[] }) {
  const { texts } = useWording();
  const [front, setFront] = useState(0);
  const { START, CENTER, END } = Carousel.CONSTANTS;
  // Matters only up to two cards, as three or more are centred. With two, index 0 gives START and
  // index 1 gives END; a single card is also the last one and gives END.
  const atEdge = front === data.length - 1 ? END : START;

  return (
    <View {...named('first_position_Challenge_Carousel')} style={styles.section}>
      <WavyBorder title={texts.Sell_More_First_Position_Carousel_Header} />
      <Carousel
        testID="atom_carousel_first_position_challenge"
        data={data}
        widths={data.length > 1 && widths}
        activeSlideAlignment={data.length > 2 ? CENTER : atEdge}
        onSnapToItem={setFront}
        paginationStyle={styles.dots}
        inactiveDotStyle={styles.inactiveDot}
        carouselItem={({ item, index }) => <Step entry={item} displayId={index + 1} count={data.length} />}
      />
    </View>
  );
}

/**
 * displayId counts from 1, so it equals count on the last card. A single card is both first and
 * last: it gets both wide margins and no badge.
 */
function Step({ entry, displayId, count }: { entry: ContentItem; displayId: number; count: number }) {
  const { language } = useWording();
  // Undefined when the entry has an empty list of images, hence the optional chaining below. The
  // list itself must exist.
  const picture = entry.images[0];

  return (
    <View
      {...named(part('item'))}
      style={[styles.card, displayId === 1 && styles.first, displayId === count && styles.last]}
    >
      <View {...named(part('top_container'))} style={styles.row}>
        {count > 1 && (
          <View {...named(part('icon_container'))} style={styles.badge}>
            <Icon type={Icon.Types.MaterialCommunityIcons} name="decagram" style={styles.star} testID={part('icon')} />
            <Text testID={part('index')} style={styles.number} value={displayId} />
          </View>
        )}
        <View {...named(part('title_container'))} style={styles.texts}>
          <Text testID={part('title')} style={styles.title} value={textIn(entry.content, language)} />
          <Text testID={part('subtitle')} value={textIn(picture?.imageText, language)} />
        </View>
      </View>
      <View {...named(part('image_container'))}>
        <FastImage imagePath={picture?.image} imageWrapperStyle={styles.picture} testID={String(displayId)} />
      </View>
    </View>
  );
}
