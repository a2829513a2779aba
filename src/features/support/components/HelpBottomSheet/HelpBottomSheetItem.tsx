/*
 * Lays out one pressable row: a drawing in a circle, then an optional text, then any children.
 */
import type { ComponentType, ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ItemProps {
  /**
   * A component and not an element, because the row creates it itself.
   */
  Icon: ComponentType;
  text?: string;
  children?: ReactNode;
  onPress: () => void;
}

export function HelpBottomSheetItem({ Icon, text, children, onPress }: ItemProps) {
  // Without a text the circle gets no id, since spreading undefined or an empty string adds no
  // props.
  return (
    <TouchableOpacity style={styles.item} onPress={onPress}>
      <View {...(text && identified(`svg_image_${text}`))} style={styles.drawing}>
        <Icon />
      </View>
      {!!text && <Text style={styles.heading}>{text}</Text>}
      {children}
    </TouchableOpacity>
  );
}
