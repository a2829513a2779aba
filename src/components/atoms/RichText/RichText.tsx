import type { MixedStyleDeclaration } from '@native-html/render';
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { HtmlText, type HtmlTextProps } from '@/components/atoms/HtmlText';
import type { Recorded } from '@/components/atoms/recorded';
import { getTagsStyle } from '@/theme';

import { richText } from './styles';

export interface RichTextProps extends Omit<HtmlTextProps, 'html' | 'onLinkPress' | 'textProps'>, Recorded {
  /** HTML. */
  value: string;
  /** HTML that follows on a line of its own. */
  secondaryValue?: string;
  /** Changes to the look of the text. */
  textStyle?: MixedStyleDeclaration;
  /** Another look altogether. */
  richTextStyle?: MixedStyleDeclaration;
  /** Called with the address of a tapped link, which the system opens otherwise. */
  onPress?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** A short HTML text in the app's fonts and colours. */
export function RichText({
  value,
  secondaryValue,
  textStyle,
  richTextStyle,
  onPress,
  style,
  testID,
  accessible = true,
  accessibilityLabel = testID,
  fsClass,
  ...others
}: RichTextProps) {
  // Compared by value: most callers make their styles anew, and another look parses the markup again.
  const written = JSON.stringify(richTextStyle ?? { ...richText, ...textStyle });
  const look = useMemo(() => {
    const baseStyle: MixedStyleDeclaration = JSON.parse(written);
    return { baseStyle, tagsStyles: getTagsStyle(baseStyle) };
  }, [written]);

  return (
    <View style={style} fsClass={fsClass}>
      <HtmlText
        html={secondaryValue ? `<span>${value}</span><br><span>${secondaryValue}</span>` : `<span>${value}</span>`}
        {...look}
        onLinkPress={onPress}
        textProps={{ testID, accessible, accessibilityLabel }}
        {...others}
      />
    </View>
  );
}
