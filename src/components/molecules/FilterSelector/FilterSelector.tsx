/*
 * Draws a pressable row with an icon, a title and, when there is something to count, a badge. It
 * neither counts nor opens anything itself: the number comes from the owner, and a press is passed
 * back to it.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

interface FilterSelectorProps {
  title?: string;
  /**
   * The badge is left out for 0, null and an empty text. The text "0" counts as filled and would
   * be shown, so a count of none should come as a number.
   */
  badgeCount?: number | string | null;
  badgeCountStyle?: StyleProp<ViewStyle>;
  /**
   * Called without the press event, so a function with optional parameters can be given directly.
   */
  onShowFilterContainer(): void;
}

/** The button above a list that counts its filters and opens their sheet. */
export function FilterSelector({ title, badgeCount, badgeCountStyle, onShowFilterContainer }: FilterSelectorProps) {
  return (
    <TouchableOpacity {...identified('show_filter_button')} hitSlop={12} onPress={() => onShowFilterContainer()}>
      <View {...identified('vw_productFilter_Container')} style={styles.row}>
        <FastImage isSourceVisible source={images.filterIcon} imageWrapperStyle={styles.icon} testID="img_filterIcon" />
        <Text testID="txt_filterProduct_Text" style={styles.title}>
          {title}
        </Text>
        {!!badgeCount && (
          <BasketBadge
            value={badgeCount}
            containerStyle={styles.badgePlace}
            badgeStyle={[styles.badge, badgeCountStyle]}
          />
        )}
      </View>
    </TouchableOpacity>
  );
}
