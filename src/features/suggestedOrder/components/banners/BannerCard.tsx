/*
 * Lays out a banner with text and a button on the left and a picture on the right. The banners
 * supply the wording, the picture and its size, and pass their button as children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface BannerCardProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  image?: string | null;
  imageStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The button. */
  children: ReactNode;
}

/**
 * The text is cut after two lines. Both textStyle and style come after the card's own styles, so a
 * banner overrides just the properties that it names.
 */
export function BannerCard({ text, textStyle, image, imageStyle, style, children }: BannerCardProps) {
  return (
    <View {...identified('vw_suggested_sku_main_container')} style={[styles.card, style]}>
      <View {...identified('vw_dont_miss_out_container')} style={styles.row}>
        <View style={styles.words}>
          <Text numberOfLines={2} style={[styles.text, textStyle]}>
            {text}
          </Text>
          {children}
        </View>
        <View {...identified('vw_banner_image_container')}>
          <FastImage imagePath={image} resizeMode="contain" imageWrapperStyle={imageStyle} testID="banner_image" />
        </View>
      </View>
    </View>
  );
}
