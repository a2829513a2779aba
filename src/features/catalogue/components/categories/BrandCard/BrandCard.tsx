/*
 * Draws a pressable card with a picture above a name, in one of two designs chosen by a single
 * flag. Both designs share one tree of views and differ in styles, the picture's resize mode and
 * the number of title lines. The caller's styles come last in their lists, so they override the
 * card's own.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { Id } from '@/pricing/products/types';

import { styles } from './styles';

/**
 * The wrapper, picture and title styles apply in both designs. A style meant for the other design
 * is ignored silently.
 */
interface BrandCardLook {
  wrapperStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the new design. */
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** Of the old design, as the next one. */
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

interface BrandCardProps extends BrandCardLook {
  imagePath?: string | null;
  cardTitle?: string | null;
  /**
   * Called without the press event, so a handler can't take the event for an argument of its own.
   */
  onCardClick(): void;
  /**
   * Part of each identifier in the card, so cards shown together need different ids to be told
   * apart.
   */
  testID: Id;
  /** The new design. */
  showNewCategoryCarousel?: boolean;
}

/** The picture and the name of a brand or a sub-category. */
export const BrandCard = memo(function BrandCard(props: BrandCardProps) {
  // Without the flag the card takes the old design, whose title has no line limit; the new one
  // cuts the title to one line.
  const { imagePath, cardTitle, onCardClick, testID, showNewCategoryCarousel: isNew = false } = props;
  return (
    <Pressable {...identified(`pressable_brand_card_${testID}`)} onPress={() => onCardClick()}>
      <View
        {...identified(`vw_brand_card_view_container_${testID}`)}
        style={[styles.column, !isNew && styles.oldColumn, props.wrapperStyle]}
      >
        <View
          {...identified(`vw_brand_card_inner_container_${testID}`)}
          style={isNew ? [styles.newCard, props.innerContainerStyle] : [styles.oldCard, props.containerStyle]}
        >
          <FastImage
            imagePath={imagePath}
            resizeMode={isNew ? 'cover' : 'contain'}
            imageWrapperStyle={[isNew ? styles.newPicture : styles.oldPicture, props.imageContainerStyle]}
            testID={`vw_brand_card_image_container_${testID}`}
          />
          <View style={!isNew && [styles.strip, props.textContainerStyle]}>
            <Text
              {...identified(`txt_brand_card_card_title_${testID}`)}
              numberOfLines={isNew ? 1 : undefined}
              style={[styles.title, props.titleStyle]}
            >
              {cardTitle}
            </Text>
          </View>
        </View>
      </View>
    </Pressable>
  );
});
