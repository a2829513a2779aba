import { useEffect, useState } from 'react';
import { Animated, Platform, type ViewProps } from 'react-native';

interface FadeProps extends ViewProps {
  isShown: boolean;
  /** In milliseconds. */
  duration: number;
}

/** Changes the opacity alone, beginning at 0: what is faded out stays in its place. */
export function Fade({ isShown, duration, style, ...others }: FadeProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: Number(isShown),
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isShown, duration]);
  return <Animated.View {...others} style={[style, { opacity }]} />;
}
