import { type StyleProp, View, type ViewStyle } from 'react-native';

import { styles } from './styles';

/** A thin line across its parent. */
export function Divider({ dividerStyle }: { dividerStyle?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, dividerStyle]} />;
}
