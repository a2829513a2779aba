/*
 * Draws the picture that marks a contractual discount and, where the market wants it, the
 * percentage on top. The market also chooses between two pictures and decides on the minus sign.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { images } from '@/resources/images';

import { styles } from './styles';

interface ContractualBadgeProps {
  percent: number;
  pictureStyle?: StyleProp<ViewStyle>;
  percentStyle?: StyleProp<TextStyle>;
}

/** Lies over the top left corner of its parent. */
export function ContractualBadge({ percent, pictureStyle, percentStyle }: ContractualBadgeProps) {
  const { API_SITE_ID } = useEnv();
  const hasPercent = addFeatureForCountry(keysForFeatureAddition.showContractualDiscountWithPercent, API_SITE_ID);
  // Matters only where the percentage is shown, since the sign is part of that text.
  const hasMinus = addFeatureForCountry(keysForFeatureAddition.showMinusSignForContractualDiscount, API_SITE_ID);
  // The percentage is rounded to a whole number: 12.5 reads -13% in Mexico and 13% in Turkey,
  // while Spain has the picture without text. The caller's styles come last and so override the
  // defaults.
  return (
    <View {...identified('contractual_label_container_badge')} style={styles.badge}>
      <FastImage
        isSourceVisible
        source={hasPercent ? images.contractualDiscountWrapperImage : images.contractualDiscountImage}
        imageWrapperStyle={[styles.badgePicture, pictureStyle]}
        testID="contractual_discount_icon"
      />
      {hasPercent && (
        <Text style={[styles.badgeText, percentStyle]}>{`${hasMinus ? '-' : ''}${Math.round(percent)}%`}</Text>
      )}
    </View>
  );
}
