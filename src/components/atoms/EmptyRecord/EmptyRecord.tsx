/*
 * Centres a fixed message in the space that the parent gives. Both caller styles come last in
 * their arrays, so they win over the defaults.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface EmptyRecordProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Stands in for the rows of an empty list. */
export function EmptyRecord({ style, textStyle }: EmptyRecordProps) {
  return (
    <View style={[styles.container, style]}>
      <Text style={[styles.text, textStyle]}>No record found</Text>
    </View>
  );
}
