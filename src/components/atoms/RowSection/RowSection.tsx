/*
 * Lays a menu entry out as an optional icon, a name and an optional arrow, all within one
 * touchable, so that a press anywhere on the row calls `onPress`. The outer view is accessible and
 * bears the caller's ids, which groups the entry into one element for a screen reader. Both icons
 * come as component types and are rendered without props, so they must bring their own size and
 * colour.
 */
import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface RowSectionProps {
  name?: string;
  /** The icon before the name. */
  Image?: ComponentType;
  /**
   * When it is missing, its box goes too, and the name gets the whole width of the content.
   */
  ArrowIcon?: ComponentType;
  onPress?: () => void;
  item_container?: StyleProp<ViewStyle>;
  /** Of the name. */
  menu_list?: StyleProp<TextStyle>;
  arrow_icon?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** One entry of a menu. */
export function RowSection({
  name,
  Image,
  ArrowIcon,
  onPress,
  item_container,
  menu_list,
  arrow_icon,
  testID = 'row_section',
  accessibilityLabel,
}: RowSectionProps) {
  return (
    <View accessible testID={testID} accessibilityLabel={accessibilityLabel}>
      <TouchableOpacity {...identified('item_container')} style={[styles.row, item_container]} onPress={onPress}>
        {Image && (
          <View {...identified('icon_container')} style={styles.icon}>
            <Image />
          </View>
        )}
        <View {...identified('sub_container')} style={styles.content}>
          <View {...identified('label_container')} style={styles.label}>
            <Text {...identified('menu_list')} style={[styles.name, menu_list]}>
              {name}
            </Text>
          </View>
          {ArrowIcon && (
            <View {...identified('arrow_icon')} style={[styles.arrow, arrow_icon]}>
              <ArrowIcon />
            </View>
          )}
        </View>
      </TouchableOpacity>
    </View>
  );
}
