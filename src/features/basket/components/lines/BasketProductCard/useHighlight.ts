/*
 * Fades a marked line to white once, then dispatches its id.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { updateSuggestedSKUCarouselToCartAction } from '@/features/basket/actions';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch } from '@/state/hooks';
import { color } from '@/theme';

const FADES_IN = 2000;

/** The fading background of a line that has just come from the carousel below it. */
export function useHighlight(id: Id, isMarked: boolean | undefined) {
  const dispatch = useAppDispatch();
  // Decided at the first render; later changes of `isMarked` have no effect.
  const [fade] = useState(() => (isMarked ? new Animated.Value(0) : undefined));

  useEffect(() => {
    if (!fade) return;
    // The native driver cannot animate a background colour.
    const fading = Animated.timing(fade, { toValue: 1, duration: FADES_IN, useNativeDriver: false });
    // Stopping early reports `finished` as false, so unmounting halfway dispatches nothing.
    fading.start(({ finished }) => finished && dispatch(updateSuggestedSKUCarouselToCartAction({ id })));
    return () => fading.stop();
  }, [fade, id, dispatch]);

  return (
    fade && { backgroundColor: fade.interpolate({ inputRange: [0, 1], outputRange: [color._F2F8FD, color._WHITE] }) }
  );
}
