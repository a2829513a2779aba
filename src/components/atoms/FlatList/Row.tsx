import { type Ref, useCallback } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/**
 * A row's size can arrive while a shorter list is being drawn, in which the list library no longer finds the row. Its
 * error would end the app, and the shorter list is measured anyway.
 */
export function useRowLayout(onLayout: ViewProps['onLayout']) {
  return useCallback(
    (event: LayoutChangeEvent) => {
      try {
        onLayout?.(event);
      } catch {
        // The row has gone.
      }
    },
    [onLayout],
  );
}

/** The frame that a list gives each of its rows. */
export function Row({ onLayout, ...row }: ViewProps & { ref?: Ref<View> }) {
  return <View {...row} onLayout={useRowLayout(onLayout)} />;
}
