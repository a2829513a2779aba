/*
 * Lays out an optional icon, a column of texts and optional children in one row. The link takes
 * one of two forms, a piece of text nested in the message or a text button under it, and
 * `inlineButton` picks between them. Both forms carry the same test id and end in the same
 * `onPress`. A part whose property is empty isn't drawn.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import type { Recorded } from '@/components/atoms/recorded';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

/**
 * Shared by both forms of the link; they exclude each other, so the id occurs once per banner.
 */
const linkId = 'vw_btn_banner_discount_learn_more_button';

interface BannerProps extends Recorded {
  Icon?: ComponentType;
  /** The message. */
  title?: ReactNode;
  /** The link's text; without it there is no link. */
  buttonTitle?: string;
  /** Puts the link at the end of the message in place of below it. */
  inlineButton?: boolean;
  /**
   * Without it the link is still drawn, and a tap on it does nothing.
   */
  onPress?: () => void;
  description?: string;
  /**
   * Replaces the id of the outer view only; the inner ids stay fixed.
   */
  testID?: string;
  /** Drawn beside the texts. */
  children?: ReactNode;
  bannerContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Of a link within the message. */
  buttonStyle?: StyleProp<TextStyle>;
}

/** A hint in a dashed frame. */
export function Banner({
  Icon,
  title,
  buttonTitle,
  inlineButton = false,
  onPress,
  description,
  testID = 'vw_banner_main_container',
  children,
  bannerContainerStyle,
  textContainerStyle,
  titleStyle,
  descriptionStyle,
  buttonStyle,
  fsClass,
}: BannerProps) {
  // An inline link lives inside the title's text, so `inlineButton` with a `buttonTitle` but no
  // `title` draws no link. The `!!` turns an empty string into `false`, since React Native takes
  // strings only inside a text, not as a child of a view.
  return (
    <View
      {...identified('vw_banner_main_container')}
      testID={testID}
      fsClass={fsClass}
      style={[styles.banner, bannerContainerStyle]}
    >
      {Icon && <Icon />}
      <View {...identified('vw_banner_inner_container')} style={[styles.texts, textContainerStyle]}>
        {!!title && (
          <Text testID="vw_banner_discount_text" style={[styles.title, titleStyle]}>
            {title}
            {inlineButton && ' '}
            {inlineButton && !!buttonTitle && (
              <Text {...identified(linkId)} style={[styles.inlineLink, buttonStyle]} onPress={() => onPress?.()}>
                {buttonTitle}
              </Text>
            )}
          </Text>
        )}
        {!inlineButton && !!buttonTitle && (
          <Button
            isTextButton
            title={buttonTitle}
            onPress={() => onPress?.()}
            mainContainer={styles.linkBelow}
            textStyle={styles.link}
            testID={linkId}
          />
        )}
        {!!description && <Text style={[styles.description, descriptionStyle]}>{description}</Text>}
      </View>
      {children}
    </View>
  );
}
