import { type ReactNode, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { Arrow } from './Arrow';
import { Dots, type DotsLook } from './Dots';
import { Alignment, distanceOf, indexOf, type Row } from './places';
import { usePressGuard } from './pressGuard';
import { Slide } from './Slide';
import { styles } from './styles';
import { useSwipe } from './useSwipe';

export interface CarouselHandle {
  /** Brings the next card to the front. */
  next(): void;
}

interface CarouselProps<Item> extends DotsLook {
  ref?: Ref<CarouselHandle>;
  data: Item[];
  carouselItem: (entry: { item: Item; index: number }) => ReactNode;
  /** After the last card comes the first again. */
  loop?: boolean;
  autoplay?: boolean;
  autoplayInterval?: number;
  /** The index of the card shown first. */
  firstItem?: number;
  /** In points. Without it, a card is as wide as the carousel. */
  widths?: { sliderWidth: number; itemWidth: number } | false;
  /** One of `Carousel.CONSTANTS`. */
  activeSlideAlignment?: Row['alignment'];
  /** The size of the cards that are not in front. */
  inactiveSlideScale?: number;
  /** Called with the index of the card that came to rest in front. */
  onSnapToItem?: (index: number) => void;
  isPagination?: boolean;
  /** Adds an arrow at each side. */
  isNavigationIcons?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the box round each card, as the next one. */
  itemContainerStyle?: StyleProp<ViewStyle>;
  itemCarouselCardStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of cards to swipe through, as high as its highest card. */
export function Carousel<Item>({
  ref,
  data,
  carouselItem,
  loop = false,
  autoplay = false,
  autoplayInterval = 3000,
  firstItem = 0,
  widths,
  activeSlideAlignment = Alignment.START,
  inactiveSlideScale = 1,
  onSnapToItem,
  isPagination = true,
  isNavigationIcons = false,
  containerStyle,
  itemContainerStyle,
  itemCarouselCardStyle,
  testID,
  ...dotsLook
}: CarouselProps<Item>) {
  const window = useWindowDimensions();
  const [ownWidth, setOwnWidth] = useState(window.width);
  const { sliderWidth, itemWidth } = widths || { sliderWidth: ownWidth, itemWidth: ownWidth };

  const isEndless = loop && data.length > 1;
  // Of two endless cards, each stands on both sides of the other.
  const cards = isEndless && data.length === 2 ? [...data, ...data] : data;
  const count = cards.length;
  const row = useMemo(
    () => ({ count, isEndless, sliderWidth, itemWidth, alignment: activeSlideAlignment }),
    [count, isEndless, sliderWidth, itemWidth, activeSlideAlignment],
  );
  const { front, gesture, moveTo } = useSwipe({
    row,
    firstItem,
    autoplayInterval: autoplay && count > 1 ? autoplayInterval : undefined,
    onRest: card => onSnapToItem?.(indexOf(card, data.length)),
  });
  const pressGuard = usePressGuard(front);

  const next = () => moveTo(Math.round(front.value) + 1);
  useImperativeHandle(ref, () => ({ next }));

  const turnTo = (index: number) => {
    const current = Math.round(front.value);
    moveTo(current + distanceOf(index, current, { ...row, count: data.length }));
  };

  if (count === 0) return null;
  return (
    // A root of its own, because on Android gestures inside a modal need one there.
    <GestureHandlerRootView
      testID={testID}
      accessibilityLabel={testID}
      // Any style takes the place of the root's own, which fills its parent.
      style={[containerStyle]}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
    >
      <View style={styles.grow}>
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View ref={pressGuard} style={[styles.row, { width: sliderWidth }]}>
            {cards.map((item, card) => (
              <Slide
                // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place.
                key={card}
                card={card}
                front={front}
                row={row}
                inactiveScale={inactiveSlideScale}
                style={[itemContainerStyle, itemCarouselCardStyle]}
              >
                {carouselItem({ item, index: card % data.length })}
              </Slide>
            ))}
          </View>
        </GestureDetector>
        {isNavigationIcons && (
          <>
            <Arrow direction="left" onPress={() => moveTo(Math.round(front.value) - 1)} />
            <Arrow direction="right" onPress={next} />
          </>
        )}
      </View>
      {isPagination && <Dots {...dotsLook} count={data.length} front={front} onPress={turnTo} />}
    </GestureHandlerRootView>
  );
}

Carousel.CONSTANTS = Alignment;
