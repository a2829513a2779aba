/*
 * Hands its pages to a `Carousel` with looping and autoplay switched on, and keeps no state
 * itself. What a page looks like is left to `renderItem`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';

import { styles } from './styles';

interface AppIntroSliderWithAutoPlayProps<Slide> {
  data: Slide[];
  renderItem: (entry: { item: Slide }) => ReactNode;
  /** In milliseconds. */
  autoPlayInterval: number;
  dotStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over `dotStyle`, so it needs to name only what differs for the active dot, for instance
   * its colour.
   */
  activeDotStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Pages that fill their parent and turn by themselves; after the last comes the first again. */
export function AppIntroSliderWithAutoPlay<Slide>({
  data,
  renderItem,
  autoPlayInterval,
  dotStyle,
  activeDotStyle,
  testID,
}: AppIntroSliderWithAutoPlayProps<Slide>) {
  return (
    <Carousel
      data={data}
      carouselItem={renderItem}
      loop
      autoplay
      autoplayInterval={autoPlayInterval}
      inactiveDotStyle={dotStyle}
      activeDotStyle={[dotStyle, activeDotStyle]}
      containerStyle={styles.fill}
      testID={testID}
    />
  );
}
