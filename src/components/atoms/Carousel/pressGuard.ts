import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** A swipe on a phone takes the touch away from what lies under the finger. */
export const usePressGuard = (_front: SharedValue<number>): ((row: View | null) => void) | undefined => undefined;
