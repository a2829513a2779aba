/*
 * Plays Lottie data in the native player, by default at once and without repeating.
 */
import LottieView from 'lottie-react-native';

import type { AnimationProps } from './types';

export function Animation({ onEnd, loop = false, autoPlay = true, ...others }: AnimationProps) {
  return (
    <LottieView
      {...others}
      loop={loop}
      autoPlay={autoPlay}
      onAnimationFinish={isCancelled => {
        // An animation that was cut short also finishes, but has not reached its end.
        if (!isCancelled) onEnd?.();
      }}
    />
  );
}
