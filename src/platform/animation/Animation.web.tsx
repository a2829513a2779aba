import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './types';

const Nothing = (_props: AnimationProps) => null;

// A tenth of the whole app. It comes when nothing else has to be done, so that no screen opens later for it.
const Player = lazy(async () => {
  await new Promise(resolve => (window.requestIdleCallback ?? setTimeout)(resolve)); // Safari has no idle callbacks
  // Without a network it stays away, and must not take the screen with it.
  const { BrowserPlayer } = await import('./BrowserPlayer').catch(() => ({ BrowserPlayer: Nothing }));
  return { default: BrowserPlayer };
});

export function Animation({ style, testID, loop = false, autoPlay = true, ...others }: AnimationProps) {
  return (
    <View style={style} testID={testID}>
      <Suspense>
        <Player {...others} loop={loop} autoPlay={autoPlay} />
      </Suspense>
    </View>
  );
}
