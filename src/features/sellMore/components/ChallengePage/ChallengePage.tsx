import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { SafeView } from '@/components/atoms/SafeView';
import { followScroll } from '@/hooks/scrolling/followScroll';
import { StatusBarStyle } from '@/theme';

import { Gradient, Toolbar } from './parts';
import { styles } from './styles';

interface ChallengePageProps {
  title: string;
  /** On the gradient, under the header. */
  top?: ReactNode;
  /** In the translucent block that ends the gradient. */
  panel: ReactNode;
  /** Below the gradient. */
  children?: ReactNode;
  /** Stays at the lower edge. */
  footer?: ReactNode;
  /** Of the area that scrolls. */
  testID: string;
}

const stickyOffset = 40;

/** A page that begins on a gradient. Once its header has scrolled away, a white one takes its place. */
export function ChallengePage({ title, top, panel, children, footer, testID }: ChallengePageProps) {
  const [isScrolled, setIsScrolled] = useState(false);
  const isFocused = useIsFocused();
  const faded = useAnimatedStyle(() => ({ opacity: withTiming(isScrolled ? 1 : 0, { duration: 100 }) }));

  return (
    <SafeView avoidsKeyboard style={styles.page}>
      {/* The bar that was drawn last holds, also for the screens that open over this one. */}
      {isFocused && (
        <StatusBar
          translucent
          animated
          backgroundColor={isScrolled ? StatusBarStyle.backgroundColor : 'transparent'}
          barStyle={isScrolled ? StatusBarStyle.barStyle : 'light-content'}
        />
      )}
      <ScrollView
        testID={testID}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={40}
        {...followScroll(({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > stickyOffset))}
      >
        <Gradient title={title} style={styles.top}>
          {top}
          <View style={styles.panel}>{panel}</View>
        </Gradient>
        {children}
      </ScrollView>
      {footer}
      <Animated.View aria-hidden={!isScrolled} style={[styles.sticky, !isScrolled && styles.untouchable, faded]}>
        <Toolbar headerText={title} sticky />
      </Animated.View>
    </SafeView>
  );
}
