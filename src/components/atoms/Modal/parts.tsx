/*
 * Supplies the building blocks a popup's content is made of: a card with a header, a body and a
 * footer. They share no state and do not check for each other, so a caller may leave out any of
 * them. Each lays the caller's style over its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ModalHeaderProps {
  /**
   * May be left out; the header's box is drawn even then.
   */
  title?: string;
  /** Follows the title in the same text. */
  decoratedTitle?: string;
  decoratedTitleStyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  adjustsFontSizeToFit?: boolean;
  /**
   * Two lines unless given; with `adjustsFontSizeToFit` on, a longer title shrinks to fit them.
   */
  numberOfLines?: number;
  testId?: string;
}

export function ModalHeader({
  title,
  decoratedTitle,
  decoratedTitleStyle,
  headerStyle,
  titleStyle,
  adjustsFontSizeToFit = true,
  numberOfLines = 2,
  testId,
}: ModalHeaderProps) {
  // The decorated part is nested in the title's text, so it runs on in the same line and wraps
  // with it. It takes `titleStyle` first and its own style after, so it need only name what
  // differs.
  return (
    <View {...identified('vw_modal_header')} style={[styles.header, headerStyle]}>
      <Text
        testID={testId}
        accessibilityLabel={testId}
        style={[styles.title, titleStyle]}
        adjustsFontSizeToFit={adjustsFontSizeToFit}
        numberOfLines={numberOfLines}
      >
        {title}
        {!!decoratedTitle && (
          <Text
            testID="vw_modal_header_text"
            style={[styles.title, titleStyle, decoratedTitleStyle]}
            adjustsFontSizeToFit
          >
            {decoratedTitle}
          </Text>
        )}
      </Text>
    </View>
  );
}

/** The card that holds the other parts. */
export function ModalContainer({
  children,
  containerStyle,
  testId = 'vw_modal_container',
}: {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}) {
  return (
    <View {...identified(testId)} style={[styles.container, containerStyle]}>
      {children}
    </View>
  );
}

/**
 * Does not scroll by itself; inside `ModalWrapper` the surrounding scroll view does that.
 */
export function ModalBody({ children, bodyStyle }: { children?: ReactNode; bodyStyle?: StyleProp<ViewStyle> }) {
  return (
    <View {...identified('vw_modal_body')} style={[styles.body, bodyStyle]}>
      {children}
    </View>
  );
}

/**
 * Scrolls with the content when placed among the children, unlike the `footer` property of
 * `ModalWrapper`.
 */
export function ModalFooter({ children, footerStyle }: { children?: ReactNode; footerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View {...identified('vw_modal_footer')} style={[styles.footer, footerStyle]}>
      {children}
    </View>
  );
}
