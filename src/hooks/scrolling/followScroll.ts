import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** For a list with a `scrollEventThrottle` of more than a frame: a phone can drop its last event, the one at the top. */
export const followScroll = (onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) => ({
  onScroll,
  onScrollEndDrag: onScroll,
  onMomentumScrollEnd: onScroll,
});
