/*
 * Draws a free product as a tinted line with its picture, its name and size, and a pill with the
 * number of free units. It only displays: nothing in it can be pressed, and it keeps no state.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { giftLooks } from '@/features/basket/gifts/giftLooks';
import type { FreeProduct } from '@/pricing/promotions/types';
import { unbroken } from '@/utils/texts';

import { styles } from './styles';

interface PromoProductsCardProps {
  data: FreeProduct;
  currentLanguageCode: string;
  /** The word after the quantity. */
  freeOffer: string;
  /** Draws a divider under the line. */
  isLastItem?: boolean;
  /**
   * Becomes part of the ids of the frame and the pill, and is the picture's id as it stands, so
   * lines shown together need different values.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One line of free goods. */
export function PromoProductsCard({
  data,
  currentLanguageCode,
  freeOffer,
  isLastItem,
  testID = '',
  style,
}: PromoProductsCardProps) {
  // Name, size and picture all depend on the language, so they are worked out again on each
  // render.
  const { name, size, picture } = giftLooks(data.product, currentLanguageCode);
  // Two units with the word "free" read "2x free". The caller's `style` comes last and overrides
  // the frame and the divider.
  return (
    <View
      {...identified(`vw_basket_free_offer_main${testID}`)}
      style={[styles.frame, isLastItem && styles.divided, style]}
    >
      <View style={styles.row}>
        <FastImage imagePath={picture} imageWrapperStyle={styles.picture} testID={testID} />
        <View style={styles.texts}>
          <Text style={styles.name}>{`${name} ${unbroken(size)}`}</Text>
          <View style={styles.pill}>
            <Text testID={`txt_basket_product_free_offer_title_${testID}`} style={styles.pillText}>
              {`${data.freeProductQty}x ${freeOffer}`}
            </Text>
          </View>
        </View>
      </View>
    </View>
  );
}
