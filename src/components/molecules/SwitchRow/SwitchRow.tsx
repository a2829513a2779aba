/*
 * Shows a title beside a switch and holds no state: a tap reports the opposite of `value`, and the
 * switch follows when the owner passes that back.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Switch } from '@/components/atoms/Switch';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface SwitchRowProps {
  title?: string;
  value?: boolean;
  /** Called with the value that the tap asks for. */
  onClick?: (value: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Without `onClick`, a tap does nothing.
 */
export function SwitchRow({ title = '', value = false, onClick, containerStyle }: SwitchRowProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={styles.title}> {title}</Text>
      <Switch value={value} onPress={() => onClick?.(!value)} testID="vw_switch_row" />
    </View>
  );
}
