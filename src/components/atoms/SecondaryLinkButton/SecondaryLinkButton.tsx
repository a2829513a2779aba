/*
 * Makes one touchable of an optional icon and a title. The caller's `testID` ends the ids of
 * touchable, icon and text, so `help` gives `btn_secondary_link_btn_help` and
 * `txt_secondary_link_text_help`. Presses up to 12 points outside the link count as well, which
 * makes a small text easier to hit.
 */
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export interface SecondaryLinkButtonProps {
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** A glyph of MaterialCommunityIcons. */
  imageUrl?: keyof typeof Icon.Types.MaterialCommunityIcons.glyphMap | '';
  /**
   * A text style, since the glyph is a character of an icon font; it comes after the icon's own
   * style and wins over it.
   */
  imageStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  propTextStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A link with an icon before it. */
export function SecondaryLinkButton({
  title,
  onPress,
  imageUrl,
  imageStyle,
  style,
  propTextStyle,
  testID = '',
}: SecondaryLinkButtonProps) {
  return (
    <TouchableOpacity
      {...identified(`btn_secondary_link_btn_${testID}`)}
      hitSlop={12}
      style={[styles.link, style]}
      onPress={onPress}
    >
      {!!imageUrl && (
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name={imageUrl}
          style={[styles.icon, imageStyle]}
          testID={`img_secondary_link_img_${testID}`}
        />
      )}
      <Text testID={`txt_secondary_link_text_${testID}`} style={[styles.text, propTextStyle]}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}
