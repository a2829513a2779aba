/*
 * Draws a pressable row with the club's title, a short description and the points badge, and opens
 * the explanatory popup when pressed. The open state lives here: the press sets it, and the popup
 * clears it through onClose.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { ClubLoyaltyCardLogo } from '@/features/points/components/ClubLoyaltyCardLogo';
import { FloatingEarnPointPopup } from '@/features/points/components/FloatingEarnPointPopup';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface ClubLoyaltyCardProps {
  /**
   * When left out, the badge still appears but its figure is empty.
   */
  totalRewardPoints?: number;
  withPointsEarnedText?: boolean;
  /**
   * Applied after the row's own style, so it can override the margins and padding; resetContainer
   * instead styles the touchable around the row.
   */
  cardContainerStyle?: StyleProp<ViewStyle>;
  earnedPointsCardStyle?: StyleProp<ViewStyle>;
  resetContainer?: StyleProp<ViewStyle>;
}

/** The points card of the club, which opens its popup. */
export function ClubLoyaltyCard({ cardContainerStyle, resetContainer, ...badge }: ClubLoyaltyCardProps) {
  const { Translate } = useTranslate();
  const { pointFormat } = useCurrencyFormatter();
  const [visible, setVisible] = useState(false);
  // The popup is a sibling of the touchable rather than its child, so presses inside it are not
  // nested in the card's own press area.
  return (
    <>
      <TouchableOpacity
        testID="club_loyalty_card"
        accessibilityRole="button"
        style={resetContainer}
        onPress={() => setVisible(true)}
      >
        <View style={[styles.row, cardContainerStyle]}>
          <View style={styles.texts}>
            <Text style={styles.title}>{Translate.ClubLoyaltyText}</Text>
            <Text style={styles.description}>{Translate.Club_loyalty_more_benefits}</Text>
          </View>
          <ClubLoyaltyCardLogo {...badge} pointFormat={pointFormat} />
        </View>
      </TouchableOpacity>
      <FloatingEarnPointPopup visible={visible} onClose={() => setVisible(false)} />
    </>
  );
}
