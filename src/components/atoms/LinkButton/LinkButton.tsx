/*
 * Sets an optional text and a link in one container. The text is left out when `title` is empty or
 * missing, while the link is drawn in either case. Without a `viewStyle` the two stand one above
 * the other, centred.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { SecondaryLinkButton, type SecondaryLinkButtonProps } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface LinkButtonProps extends Pick<SecondaryLinkButtonProps, 'onPress' | 'propTextStyle' | 'testID'> {
  title?: string;
  btnLinkTitle?: string;
  /** With a row here, text and link share a line. */
  viewStyle?: StyleProp<ViewStyle>;
  btnText?: StyleProp<TextStyle>;
  linkBtnStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** A line of text and the link that belongs to it. */
export function LinkButton({
  title,
  btnLinkTitle,
  viewStyle,
  btnText,
  linkBtnStyle,
  testID,
  accessibilityLabel,
  ...link
}: LinkButtonProps) {
  // `testID` is taken out of `link` because both the container and the link get it; `link` still
  // carries `onPress` and `propTextStyle`.
  return (
    <View style={[styles.container, viewStyle]} testID={testID} accessibilityLabel={accessibilityLabel}>
      {!!title && (
        <Text testID="txt_btn_title" style={[styles.text, btnText]}>
          {title}
        </Text>
      )}
      <SecondaryLinkButton {...link} title={btnLinkTitle} style={linkBtnStyle} testID={testID} />
    </View>
  );
}
