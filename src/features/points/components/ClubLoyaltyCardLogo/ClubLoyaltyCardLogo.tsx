/*
 * Shows a points figure in a rounded badge, optionally with the club logo before it and a caption
 * above it. The defaults give the full badge; callers such as the club popup switch parts off and
 * restyle the figure to fit their own frame.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { ClubLogo } from '@/features/points/components/drawings';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { share } from '@/theme';

import { styles } from './styles';

interface ClubLoyaltyCardLogoProps {
  /**
   * Null and undefined both mean that no figure is known, which differs from zero: zero is shown.
   */
  totalRewardPoints?: number | null;
  /**
   * Falls back to String, so a caller without a formatter gets the bare digits.
   */
  pointFormat?: (points: number) => string;
  withPointsEarnedText?: boolean;
  withPointsEarnedIcon?: boolean;
  withPlusSymb?: boolean;
  earnedPointsCardStyle?: StyleProp<ViewStyle>;
  /**
   * Only the width is read, and it becomes the logo's size; without it the size is share(8).
   */
  clubLogoStyle?: { width: number };
  pointsStyle?: StyleProp<TextStyle>;
}

/** The club's badge with a number of points. */
export function ClubLoyaltyCardLogo({
  totalRewardPoints,
  pointFormat = String,
  withPointsEarnedText = true,
  withPointsEarnedIcon = true,
  withPlusSymb = false,
  earnedPointsCardStyle,
  clubLogoStyle,
  pointsStyle,
}: ClubLoyaltyCardLogoProps) {
  const { Translate } = useTranslate();
  // The loose comparison with null lets 0 through. With 1200, the default formatter and
  // withPlusSymb set, the result is "+1200 " with a trailing space; an unknown total gives an
  // empty string.
  const figure = totalRewardPoints == null ? '' : `${withPlusSymb ? '+' : ''}${pointFormat(totalRewardPoints)} `;
  return (
    <View style={styles.row}>
      <View style={[styles.badge, withPointsEarnedText && styles.withCaption, earnedPointsCardStyle]}>
        {withPointsEarnedIcon && <ClubLogo size={clubLogoStyle?.width ?? share(8)} />}
        <View>
          {withPointsEarnedText && (
            <Text testID="vw_points_earned_text" style={styles.caption}>
              {Translate.Club_loyalty_points_earned}
            </Text>
          )}
          <Text testID="vw_reward_point" style={[styles.figure, pointsStyle]}>
            {figure}
          </Text>
        </View>
      </View>
    </View>
  );
}
