import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface BasketBadgeProps {
  /** A count, or a text such as "999+". */
  value: number | string;
  /** Places the badge over its parent. */
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The count over the corner of an icon. */
export function BasketBadge({ value, containerStyle, wrapperStyle, badgeStyle, textStyle }: BasketBadgeProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.badge, wrapperStyle, badgeStyle]}>
        <Text style={[styles.text, textStyle]} numberOfLines={1}>
          {value}
        </Text>
      </View>
    </View>
  );
}
