/*
 * Draws a category as one pressable card: the picture, and beside it the title above a row with
 * the visit date and a basket circle. The whole card has a single handler, and the circle is no
 * button of its own. Date and count come ready for display through the props; only the label
 * before the date is taken from the translations here.
 */
import { Pressable, View } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { Id } from '@/pricing/products/types';

import { styles } from './styles';

interface MexicoCategorySelectionCardProps {
  testID: Id;
  categoryImage?: string | null;
  title?: string;
  /** Of the next visit, formatted. */
  deliveryDate?: string | null;
  /**
   * A missing count is treated as 0, and 0 shows the basket without a badge.
   */
  totalCartItems?: number;
  /**
   * Covers the whole surface of the card, and is called without the press event.
   */
  onPress(): void;
}

/** A route-type category with its next visit, and how much of it is in the basket. */
export function MexicoCategorySelectionCard(props: MexicoCategorySelectionCardProps) {
  const { testID, deliveryDate, totalCartItems = 0 } = props;
  const { Translate: texts } = useTranslate();
  // Both optional parts are guarded by real booleans. A bare empty date or a bare count of 0 in
  // front of && would itself become a child of the View, and React Native doesn't allow text
  // outside a Text. So a null, undefined or empty date leaves out the chip, label included, and
  // the circle stays.
  return (
    <Pressable onPress={() => props.onPress()}>
      <View {...identified(`vw_category_card_container_${testID}`)} style={[styles.card, styles.routeCard]}>
        <FastImage
          imagePath={props.categoryImage}
          placeholderResizeMode="cover"
          imageWrapperStyle={styles.squarePicture}
          testID={`category_card_image_${testID}`}
        />
        <View {...identified(`vw_category_card_content_container_${testID}`)} style={styles.content}>
          <Text {...identified(`category_card_title_${testID}`)} style={styles.title}>
            {props.title}
          </Text>
          <View style={styles.row}>
            {!!deliveryDate && (
              <View accessibilityLabel={`vw_category_card_delivery_date_container_${testID}`} style={styles.chip}>
                <Text {...identified(`category_card_delivery_date_label_${testID}`)} style={styles.chipText}>
                  {texts.Category_next_visit}
                </Text>
                <Text {...identified(`category_card_delivery_date_${testID}`)} style={[styles.chipText, styles.date]}>
                  {`  •  ${deliveryDate}`}
                </Text>
              </View>
            )}
            <View style={styles.circle}>
              <Icon type={Icon.Types.Feather} name="shopping-cart" style={styles.basket} />
              {totalCartItems > 0 && <BasketBadge value={totalCartItems} />}
            </View>
          </View>
        </View>
      </View>
    </Pressable>
  );
}
