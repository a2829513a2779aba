import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './types';

// A tenth of the whole app: no screen waits for it.
const Player = lazy(async () => ({ default: (await import('./BrowserPlayer')).BrowserPlayer }));

export function Animation({ style, testID, loop = false, autoPlay = true, ...others }: AnimationProps) {
  return (
    <View style={style} testID={testID}>
      <Suspense>
        <Player {...others} loop={loop} autoPlay={autoPlay} />
      </Suspense>
    </View>
  );
}
