import { type ComponentProps, memo, useDeferredValue } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import type { ContentItem } from '@/state/global/types';

import { Item } from './Item';
import type { AnnouncementEntry } from './types';

type CarouselProps = ComponentProps<typeof Carousel<ContentItem>>;

interface AnnouncementsCardProps
  extends Pick<
    CarouselProps,
    'widths' | 'containerStyle' | 'paginationStyle' | 'activeSlideAlignment' | 'onSnapToItem'
  > {
  announcements: ContentItem[];
  /** A press on the picture, its play mark or the button. */
  onPress: (entry: AnnouncementEntry) => void;
  /** A press on the texts, which can't be pressed without it. */
  onPressContent?: (entry: AnnouncementEntry) => void;
  /** Gives every card a button with the title `seeDetails`. */
  arrowRight?: boolean;
  seeDetails?: string;
  /** Round each card. */
  itemContainerStyle?: StyleProp<ViewStyle>;
  itemCarouselCardStyle?: StyleProp<ViewStyle>;
}

/** Entries of the content service as cards to swipe through. What a press opens is the caller's. */
export const AnnouncementsCard = memo(function AnnouncementsCard({
  announcements,
  onPress,
  onPressContent,
  arrowRight = false,
  seeDetails,
  itemContainerStyle,
  itemCarouselCardStyle,
  ...carousel
}: AnnouncementsCardProps) {
  // The cards that can be seen open the screen; the others follow when there is time.
  const drawnCards = useDeferredValue(announcements.length, 2);
  return (
    <Carousel
      {...carousel}
      testID="announcement_carousel_card"
      data={announcements}
      carouselItem={({ item, index }) =>
        index < drawnCards && (
          <Item
            item={item}
            index={index}
            onPress={onPress}
            onPressContent={onPressContent}
            buttonTitle={arrowRight ? (seeDetails ?? '') : undefined}
            containerStyle={itemContainerStyle}
            cardStyle={itemCarouselCardStyle}
          />
        )
      }
    />
  );
});
