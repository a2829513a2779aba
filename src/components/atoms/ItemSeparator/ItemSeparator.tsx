import { type StyleProp, View, type ViewStyle } from 'react-native';

import { styles } from './styles';

/** The line between two rows of a list. */
export function ItemSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}
