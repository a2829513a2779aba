/*
 * Draws a heading and a text below it, each only if it has content.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface FaqCardProps {
  title?: string;
  subHeadingTitle?: string;
  testId?: string;
  /**
   * The three style props come after the card's own styles, so a caller can override single values
   * and keep the rest.
   */
  container?: StyleProp<ViewStyle>;
  mainHeading?: StyleProp<TextStyle>;
  subHeading?: StyleProp<TextStyle>;
}

/** A heading with a text under it. */
export function FaqCard({ title, subHeadingTitle, testId = '', container, mainHeading, subHeading }: FaqCardProps) {
  // With neither text the block is still drawn, and its margins still take up space.
  return (
    <View style={[styles.block, container]}>
      {!!title && (
        <Text {...identified(`vw_faq_help_title${testId}`)} style={[styles.heading, mainHeading]}>
          {title}
        </Text>
      )}
      {!!subHeadingTitle && (
        <Text {...identified(`vw_faq_help_subHeading${testId}`)} style={[styles.text, subHeading]}>
          {subHeadingTitle}
        </Text>
      )}
    </View>
  );
}
