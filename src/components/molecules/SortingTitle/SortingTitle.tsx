/*
 * Draws a heading with a close button beside it. The button has no look of its own: the caller
 * supplies the icon, and without one an empty touch area remains.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface SortingTitleProps {
  title?: string;
  /** Drawn inside the close button. */
  closeIcon?: ReactNode;
  /**
   * Runs on a press of the close button, without the press event. Closing, and keeping any values,
   * is up to the owner, as nothing is stored here.
   */
  onCloseSortingContainerWithSetValues(): void;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  closeIconeStyle?: StyleProp<ViewStyle>;
}

/** The upper end of a `SortingWrapper`. */
export function SortingTitle(props: SortingTitleProps) {
  return (
    <View style={[styles.row, props.headerContainerStyle]}>
      <Text testID="sorting_container_title" style={[styles.title, props.headerTitleStyle]}>
        {props.title}
      </Text>
      <TouchableOpacity
        {...identified('sorting_container_close_button')}
        style={[styles.close, props.closeIconeStyle]}
        onPress={() => props.onCloseSortingContainerWithSetValues()}
      >
        {props.closeIcon}
      </TouchableOpacity>
    </View>
  );
}
