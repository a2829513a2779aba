import { useEffect, useState } from 'react';
import { Animated, Platform, type ViewProps } from 'react-native';

interface FadeProps extends ViewProps {
  isShown: boolean;
  /** In milliseconds. */
  duration: number;
}

/** What is fainter than 0.01 feels no touch on an iPhone. */
const hidden = 0.02;

/** Changes the opacity alone, beginning unseen: what is faded out stays in its place, and can be pressed. */
export function Fade({ isShown, duration, style, ...others }: FadeProps) {
  const [opacity] = useState(() => new Animated.Value(hidden));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : hidden,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isShown, duration]);
  return <Animated.View {...others} style={[style, { opacity }]} />;
}
