/*
 * Shows a pill-shaped button with a drawing of the bag and a text about its contents. The count
 * picks the text: a number with one of two words, or a message for an empty bag. The club flag
 * reaches the drawing and the empty message, not the counted text.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { BagDrawing } from '@/features/rewards/components/drawings';
import type { Texts } from '@/filters/filterTypes';
import { share } from '@/theme';

import { styles } from './styles';

interface RewardBagProps {
  /**
   * Optional: a press without a handler does nothing, and the press event isn't passed on.
   */
  onBagPress?: () => void;
  /** Lines, not units. */
  totalProductCount?: number;
  /**
   * A count of 1 gives 1 and Product_label, a count of 3 gives 3 and
   * Discover_products_header_label; 0 or a missing count gives one of the other two texts.
   */
  translate: Texts<
    'Product_label' | 'Discover_products_header_label' | 'Rewards_Club_Loyalty_No_Rewards' | 'No_products_label'
  >;
  ClubLoyalty_Program?: boolean;
  resetContainer?: StyleProp<ViewStyle>;
  /**
   * Applies to the counted text only; the empty message keeps its own style.
   */
  propTextStyle?: StyleProp<TextStyle>;
}

/** The button that opens the reward bag, and says how much it holds. */
export function RewardBag({
  onBagPress,
  totalProductCount: count = 0,
  translate,
  ClubLoyalty_Program: isClub,
  resetContainer,
  propTextStyle,
}: RewardBagProps) {
  return (
    <TouchableOpacity
      {...identified('vw_reward_bag')}
      style={[styles.button, resetContainer]}
      onPress={() => onBagPress?.()}
    >
      <View {...identified('vw_internal_container')} style={styles.pill}>
        <View {...identified('img_bag_image')}>
          <BagDrawing size={share(6)} isClub={isClub} />
        </View>
        {count > 0 ? (
          <Text testID="txt_total_product_text" style={[styles.count, propTextStyle]}>
            {count} {count === 1 ? translate.Product_label : translate.Discover_products_header_label}
          </Text>
        ) : (
          <Text testID="txt_no_product_text" style={styles.empty}>
            {isClub ? translate.Rewards_Club_Loyalty_No_Rewards : translate.No_products_label}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}
