/*
 * Renders a notice as an optional icon followed by a text. The caller's style comes after the
 * box's own and can therefore override its margins, border or colours.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ProductReplacementProps {
  title?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Says that products of an order were replaced. */
export function ProductReplacement({ title, icon, style }: ProductReplacementProps) {
  return (
    <View {...identified('vw_product_replacement_container')} style={[styles.box, style]}>
      {icon}
      <Text {...identified('txt_product_replacement_description_text')} style={styles.text}>
        {title}
      </Text>
    </View>
  );
}
