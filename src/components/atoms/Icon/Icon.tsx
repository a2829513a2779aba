import type { StyleProp, TextStyle } from 'react-native';

import { type IconSet, iconTypes } from './iconTypes';

interface IconProps<Glyph extends string> {
  /** The icon font, one of `Icon.Types`. */
  type?: IconSet<Glyph>;
  name?: NoInfer<Glyph> | '';
  size?: number;
  color?: string;
  /** A font size or colour in here wins over `size` and `color`. */
  style?: StyleProp<TextStyle>;
  adjustsFontSizeToFit?: boolean;
  onPress?: () => void;
  /** Also the label for screen readers. */
  testID?: string;
}

/** A glyph of an icon font; nothing without a set and a name. */
export function Icon<Glyph extends string>({
  type: Glyphs,
  name,
  size,
  color,
  style,
  adjustsFontSizeToFit = false,
  onPress,
  testID,
}: IconProps<Glyph>) {
  if (!Glyphs || !name) return null;
  return (
    <Glyphs
      name={name}
      size={size || 24}
      color={color}
      style={style}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      onPress={onPress}
      accessible
      testID={testID}
      accessibilityLabel={testID}
    />
  );
}

Icon.Types = iconTypes;
