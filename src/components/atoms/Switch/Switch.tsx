/*
 * Draws a track with a dot at one end, depending on `value`. It keeps no state, so a press moves
 * nothing until the caller passes a new value.
 */
import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

import { identified } from '@/components/atoms/identified';

import { styles } from './styles';

interface SwitchProps extends Omit<TouchableOpacityProps, 'onPress' | 'children'> {
  value?: boolean;
  onPress?: () => void;
}

/** Shows on or off; the caller changes the value. */
export function Switch({ value = false, onPress, ...others }: SwitchProps) {
  // The other properties come last, so a `style` among them replaces the track's whole look.
  return (
    <TouchableOpacity
      {...identified('switch_button')}
      style={[styles.track, value ? styles.on : styles.off]}
      onPress={() => onPress?.()}
      {...others}
    >
      <View style={styles.dot} />
    </TouchableOpacity>
  );
}
