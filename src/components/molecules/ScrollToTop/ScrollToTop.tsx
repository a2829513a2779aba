import { type RefObject, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomIcon } from '@/components/atoms/CustomIcon';
import { identified } from '@/components/atoms/identified';
import { useIsKeyboardOpen } from '@/hooks/device/useIsKeyboardOpen';
import { useScrollToTop } from '@/hooks/scrolling/useScrollToTop';
import { share, theme } from '@/theme';

import { places, styles } from './styles';

interface List {
  scrollToOffset(target: { offset: number; animated: boolean }): void;
}

interface SectionList {
  scrollToLocation(target: { sectionIndex: number; itemIndex: number; animated: boolean }): void;
}

interface ScrollView {
  scrollTo(target: { y: number; animated: boolean }): void;
}

type Target =
  | { isScrollView?: false; isSectionList?: false; scrollRef: RefObject<List | null> }
  | { isScrollView?: false; isSectionList: true; scrollRef: RefObject<SectionList | null> }
  | { isScrollView: true; isSectionList?: boolean; scrollRef: RefObject<ScrollView | null> };

export interface ScrollToTopLook {
  /** At the right unless it names another place. */
  position?: string;
  /** A `bottom` in here counts from the device's safe area. */
  style?: StyleProp<ViewStyle>;
}

type ScrollToTopProps = Target &
  ScrollToTopLook & {
    /** How far down the list came to rest; `useLastOffset` knows. */
    lastOffset: number;
    /** The button shows below this offset. */
    offset?: number;
  };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

function scrollUp(target: Target): void {
  if (target.isScrollView) target.scrollRef.current?.scrollTo({ y: 0, animated: true });
  else if (target.isSectionList) {
    target.scrollRef.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, animated: true });
  } else target.scrollRef.current?.scrollToOffset({ offset: 0, animated: true });
}

/** The round button over the end of a long list that leads back to its top. */
export function ScrollToTop({ lastOffset, offset = 300, position = 'right', style, ...target }: ScrollToTopProps) {
  const insets = useSafeAreaInsets();
  const isKeyboardOpen = useIsKeyboardOpen();
  const { showView, setIsScrollUp, fadeAnim, pressIn, setPressIn } = useScrollToTop();
  const faded = useAnimatedStyle(() => ({ opacity: fadeAnim.value }));

  // Not when the flag changes: after a press it stays off until the list has moved.
  useEffect(() => {
    if (lastOffset !== offset) setIsScrollUp(lastOffset > offset);
  }, [lastOffset, offset, setIsScrollUp]);

  const handlePress = () => {
    if (!target.scrollRef.current) return;
    scrollUp(target);
    setIsScrollUp(false);
  };

  if (!showView || isKeyboardOpen) return null;
  const { bottom } = StyleSheet.flatten(style) ?? {};
  return (
    <AnimatedPressable
      {...identified('pressable-back-to-top-icon')}
      onPress={handlePress}
      onPressIn={() => setPressIn(true)}
      onPressOut={() => setPressIn(false)}
      style={[
        styles.button,
        position === 'left' || position === 'center' ? places[position] : places.right,
        pressIn && styles.pressed,
        style,
        typeof bottom === 'number' && bottom !== 0 && { bottom: bottom + insets.bottom },
        faded,
      ]}
    >
      <CustomIcon
        {...identified('back-to-top-icon')}
        name="back-to-top"
        size={share(7.5)}
        color={theme.SECONDARY_COLOR}
      />
    </AnimatedPressable>
  );
}
