import { memo, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import { ScrollView as PlatformScrollView, type ScrollViewProps as PlatformScrollViewProps } from 'react-native';

import { ScrollToTop, type ScrollToTopLook } from '@/components/molecules/ScrollToTop';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';

interface ScrollViewProps extends Omit<PlatformScrollViewProps, 'scrollViewRef'> {
  ref?: Ref<{ scrollToTop: () => void }>;
  showsScrollToTopButton?: boolean;
  scrollToTopPosition?: ScrollToTopLook['position'];
  scrollToTopButtonStyle?: ScrollToTopLook['style'];
  /** Attached to the platform's scroll view. */
  scrollViewRef?: RefObject<PlatformScrollView | null>;
}

/** A scroll view that can lead back to its top, by a button or for its parent. */
export const ScrollView = memo(function ScrollView({
  ref,
  horizontal = false,
  showsScrollToTopButton = false,
  scrollToTopPosition,
  scrollToTopButtonStyle,
  scrollViewRef,
  onScroll,
  ...others
}: ScrollViewProps) {
  const ownRef = useRef<PlatformScrollView>(null);
  const scrollRef = scrollViewRef ?? ownRef;
  const { lastOffset, onScroll: noteOffset } = useLastOffset();

  useImperativeHandle(ref, () => ({ scrollToTop: () => scrollRef.current?.scrollTo({ y: 0, animated: true }) }), [
    scrollRef,
  ]);

  return (
    <>
      <PlatformScrollView
        scrollEventThrottle={16}
        {...others}
        ref={scrollRef}
        horizontal={horizontal}
        onScroll={event => {
          noteOffset(event);
          onScroll?.(event);
        }}
      />
      {showsScrollToTopButton && !horizontal && (
        <ScrollToTop
          isScrollView
          scrollRef={scrollRef}
          lastOffset={lastOffset}
          position={scrollToTopPosition}
          style={scrollToTopButtonStyle}
        />
      )}
    </>
  );
});
