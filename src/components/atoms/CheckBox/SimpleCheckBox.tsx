/*
 * Draws the square and its content inside one Pressable. It keeps no state: a press only calls
 * onPress, and the tick changes once the caller passes another value for checked.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, View } from 'react-native';

import { CheckMark } from './CheckMark';
import { styles } from './styles';

export interface SimpleCheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  /** Greys the square; presses still count. */
  disabled?: boolean;
  testID: string;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** The square beside any content; all of it takes the press. */
export function SimpleCheckBox({
  checked = false,
  onPress,
  disabled = false,
  testID,
  children,
  ref,
}: SimpleCheckBoxProps) {
  // Later styles win, so disabled has to follow square, whose background it replaces. The handler
  // is called without the press event.
  return (
    <Pressable ref={ref} style={styles.row} onPress={() => onPress?.()} testID={`${testID}-pressable`}>
      <View
        style={[styles.square, checked ? styles.checked : styles.unchecked, disabled && styles.disabled]}
        testID={`${testID}-container`}
      >
        {checked && <CheckMark testID={`${testID}-checked-icon`} />}
      </View>
      {children}
    </Pressable>
  );
}
