import { View, type ViewProps } from 'react-native';

import { styles } from './styles';

/** The frame of a tag: promotions, savings, and the notes of basket and checkout. */
export function PromotionTagWrapper({ style, ...others }: ViewProps) {
  return <View {...others} style={[styles.tag, style]} />;
}
