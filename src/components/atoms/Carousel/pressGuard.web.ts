import { useCallback } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** A browser ends a drag with the mouse in a click: this keeps it from the cards. The result is the row's `ref`. */
export const usePressGuard = (front: SharedValue<number>) =>
  useCallback(
    (row: View | null) => {
      const element: unknown = row;
      if (!(element instanceof HTMLElement)) return;
      const stopWhileMoving = (event: Event) => {
        if (!Number.isInteger(front.value)) event.stopPropagation();
      };
      element.addEventListener('click', stopWhileMoving, { capture: true });
      return () => element.removeEventListener('click', stopWhileMoving, { capture: true });
    },
    [front],
  );
