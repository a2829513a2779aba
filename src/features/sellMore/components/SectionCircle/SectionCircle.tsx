/*
 * Draws a small yellow circle with an icon in its centre. The caller's styles follow the defaults,
 * so a caller can change a single property, such as a colour, and keep the rest.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import type { IconSet } from '@/components/atoms/Icon/iconTypes';
import { color, share } from '@/theme';

interface SectionCircleProps {
  /**
   * Handed on even when undefined, which leaves the choice of a set to Icon.
   */
  iconType?: IconSet<string>;
  /** Without it the circle stays empty. */
  name?: string;
  circleContainerStyle?: StyleProp<ViewStyle>;
  tickIconStyle?: StyleProp<TextStyle>;
  /** Of the icon. */
  testID?: string;
}

/** The round marker of one visit. */
export function SectionCircle({ iconType, name, circleContainerStyle, tickIconStyle, testID }: SectionCircleProps) {
  return (
    <View style={[styles.circle, circleContainerStyle]}>
      <Icon type={iconType} name={name} style={[styles.icon, tickIconStyle]} testID={testID} />
    </View>
  );
}

/**
 * The radius of 10 is well above half the size, 2.83, which makes the box round. A circle enlarged
 * beyond 20 through circleContainerStyle needs a larger radius too.
 */
const styles = StyleSheet.create({
  circle: {
    width: share(5.66),
    height: share(5.66),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(10),
    borderWidth: share(0.4),
    borderColor: color._Modal_Gradient_Finish,
    backgroundColor: color._Primary_Yellow,
  },
  icon: { fontSize: share(4), color: color._C4CBD2 },
});
