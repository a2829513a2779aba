/*
 * Draws a pressable plus whose look depends on the title: without one, or with an empty one, it
 * gets the card style.
 */
import { TouchableOpacity } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { color, share } from '@/theme';

import { styles } from './styles';

/** A plus: before its title, or alone on a grey card. */
export function AddButton({ title, onPress, testID }: { title?: string; onPress: () => void; testID: string }) {
  // The wrapper around onPress keeps the press event from reaching a caller whose function takes
  // no arguments.
  return (
    <TouchableOpacity {...identified(testID)} onPress={() => onPress()} style={[styles.button, !title && styles.card]}>
      <Icon type={Icon.Types.Entypo} name="plus" size={share(7)} color={color._0073DA} />
      {!!title && <Text style={styles.title}>{title}</Text>}
    </TouchableOpacity>
  );
}
