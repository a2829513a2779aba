import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './types';

const Nothing = (_props: AnimationProps) => null;

/** Without a time limit, a browser that has nothing to draw never calls back. Safari has no idle callbacks at all. */
const whenIdle = () =>
  new Promise<unknown>(resolve =>
    window.requestIdleCallback ? window.requestIdleCallback(resolve, { timeout: 5000 }) : setTimeout(resolve),
  );

// A tenth of the whole app. It comes when nothing else has to be done, so that no screen opens later for it.
const Player = lazy(async () => {
  await whenIdle();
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
