import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { styles } from './styles';

interface CardViewProps extends ViewProps {
  /** Colour, offset, opacity and radius. Android takes the colour and draws its own shape. */
  shadowStyle?: StyleProp<ViewStyle>;
}

/** A card that casts a shadow. */
export function CardView({ shadowStyle, style, ...others }: CardViewProps) {
  // As one style: a browser makes a shadow of each by itself.
  return <View {...others} style={StyleSheet.flatten([styles.card, shadowStyle, style])} />;
}
