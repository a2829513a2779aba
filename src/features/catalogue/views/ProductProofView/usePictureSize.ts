import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Id } from '@/pricing/products/types';
import { share } from '@/theme';

const largest = share(60);
const smallest = share(15);

/** The picture leaves the first screen to the texts and the button, where they need it. `covered` is below the page. */
export function usePictureSize(productId: Id | undefined, covered: number) {
  const { bottom } = useSafeAreaInsets();
  const [pageHeight, setPageHeight] = useState<number>();
  // Once for each product: a keyboard or a stepper must not move what the finger is on.
  const [texts, setTexts] = useState<{ of?: Id; height: number }>();
  const isMeasured = pageHeight !== undefined && texts !== undefined && texts.of === productId;
  const room = isMeasured ? pageHeight - covered - bottom - texts.height - share(4) : largest;

  return {
    pictureSize: Math.max(smallest, Math.min(largest, room)),
    onPageLayout: ({ nativeEvent }: LayoutChangeEvent) => setPageHeight(height => height ?? nativeEvent.layout.height),
    onTextsLayout({ nativeEvent }: LayoutChangeEvent) {
      const { height } = nativeEvent.layout;
      setTexts(last => (last?.of === productId ? last : { of: productId, height }));
    },
  };
}
