/*
 * Puts an icon beside a text in one row. The second title is nested in the first text, so the two
 * wrap as one paragraph, with a space between them.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon, type IconSet } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface TextWithIconProps<Glyph extends string> {
  title?: string;
  /** Goes on in the same text. */
  secondaryTitle?: string;
  /** One of `TextWithIcon.Types`. */
  iconType?: IconSet<Glyph>;
  /**
   * `NoInfer` leaves it to `iconType` alone to settle `Glyph`, so a name that the set lacks fails
   * to compile instead of widening the type.
   */
  iconName?: NoInfer<Glyph>;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  secondaryTextStyle?: StyleProp<TextStyle>;
}

/** A light-blue strip with a warning or a hint. */
export function TextWithIcon<Glyph extends string>({
  title,
  secondaryTitle,
  iconType,
  iconName,
  style,
  iconStyle,
  textStyle,
  secondaryTextStyle,
}: TextWithIconProps<Glyph>) {
  return (
    <View {...identified('vw_with_icon_container')} style={[styles.strip, style]}>
      <Icon type={iconType} name={iconName} style={[styles.icon, iconStyle]} testID={`icon_${iconName}`} />
      <Text testID="txt_with_icon" style={[styles.text, textStyle]}>
        {title}
        {!!secondaryTitle && (
          <Text testID="txt_with_icon" style={secondaryTextStyle}>
            {' '}
            {secondaryTitle}
          </Text>
        )}
      </Text>
    </View>
  );
}

// Lets callers name an icon set without importing the icon component themselves.
TextWithIcon.Types = Icon.Types;
