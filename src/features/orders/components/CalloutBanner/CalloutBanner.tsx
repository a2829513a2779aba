/*
 * Draws a row with an icon beside an optional title and description, or nothing at all unless the
 * caller asks for it. The caller's styles come after the banner's own in each style list, so they
 * win where both set the same property.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WarningSign } from '@/features/orders/components/drawings';

import { styles } from './styles';

interface CalloutBannerProps {
  visible?: boolean;
  /**
   * An empty title counts as none, so no empty Text takes up room; the description follows the
   * same rule.
   */
  title?: string;
  description?: string;
  titleNumberOfLines?: number;
  descriptionNumberOfLines?: number;
  /** In place of the warning sign. */
  svgIcon?: ReactNode;
  /**
   * Ends the identifiers of all parts, so two banners on one screen need different values to be
   * told apart.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  titleItemTextStyle?: StyleProp<TextStyle>;
  descriptionItemTextStyle?: StyleProp<TextStyle>;
}

/** A framed notice, such as why an order was cancelled. */
export function CalloutBanner({ visible, title, description, svgIcon, testID = '', ...props }: CalloutBannerProps) {
  // A missing visible hides the banner just as false does, so callers must pass true.
  if (!visible) return null;
  return (
    <View {...identified(`callout_banner_container_${testID}`)} style={[styles.box, props.style]}>
      <View {...identified(`callout_banner_svg_icon_${testID}`)} style={props.imageStyle}>
        {svgIcon ?? <WarningSign />}
      </View>
      <View {...identified(`callout_banner_inner_container_${testID}`)} style={styles.texts}>
        {!!title && (
          <Text
            {...identified(`callout_banner_title_text_${testID}`)}
            numberOfLines={props.titleNumberOfLines}
            style={[styles.text, styles.title, props.titleItemTextStyle]}
          >
            {title}
          </Text>
        )}
        {!!description && (
          <Text
            {...identified(`callout_banner_description_text_${testID}`)}
            numberOfLines={props.descriptionNumberOfLines}
            style={[styles.text, props.descriptionItemTextStyle]}
          >
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}
