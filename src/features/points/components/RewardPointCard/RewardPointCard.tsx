/*
 * Picks one of three faces for the points card. With the club flag on it hands over to the club's
 * card; otherwise a medal card holds either the balance with its button or a title over a
 * subtitle, as `type` says. Both faces receive all the props and share the subtitle, which the
 * balance shows in place of a hidden button.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLanguage } from '@/content/useLanguage';
import { ClubLoyaltyCard } from '@/features/points/components/ClubLoyaltyCard';
import { EarnPointsModal } from '@/features/points/components/EarnPointsModal';
import { MedalCard, PillButton } from '@/features/points/components/MedalCard';
import { type PointsTexts, pointsText } from '@/features/points/pointsText';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { share } from '@/theme';

import { styles } from './styles';

interface RewardPointCardProps {
  translate?: PointsTexts;
  /** 1 shows the balance with a button, all else `title` over `subTitle`. */
  type?: number;
  /**
   * Undefined means not known, which is not the same as zero: the balance face keeps its button
   * then.
   */
  totalRewardPoints?: number;
  pointFormat?: (points: number) => string;
  /**
   * Without it the balance face shows neither button nor subtitle, unless the button is hidden
   * anyway.
   */
  buttonTitle?: string;
  onPressTradePointsClick?: () => void;
  hideTradePointsBtn?: boolean;
  /** Also stands in place of a hidden button. */
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The name of the screen whose way to earn points a link explains. */
  showEarnPointsHint?: string;
  withPointsEarnedText?: boolean;
  cardContainerStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
}

/** The points card; where there is a club, the club's. */
export function RewardPointCard(props: RewardPointCardProps) {
  const { totalRewardPoints, withPointsEarnedText, cardContainerStyle } = props;
  // The hook runs before the early return, so the order of hooks stays the same when the flag
  // changes. The club's card takes three of the props; title, button and `cardStyle` have no
  // effect there.
  if (useFeatureFlagHook().ClubLoyalty_Program) {
    return (
      <ClubLoyaltyCard
        totalRewardPoints={totalRewardPoints}
        withPointsEarnedText={withPointsEarnedText}
        cardContainerStyle={cardContainerStyle}
      />
    );
  }
  return (
    <View style={cardContainerStyle}>
      <MedalCard style={props.cardStyle}>{props.type === 1 ? <Balance {...props} /> : <Titles {...props} />}</MedalCard>
    </View>
  );
}

/**
 * `!!` turns a missing or empty subtitle into false, which React skips; a bare empty string would
 * otherwise land outside a Text.
 */
const SubTitle = ({ subTitle, subTitleStyle, testID }: RewardPointCardProps & { testID: string }) =>
  !!subTitle && (
    <Text testID={testID} style={[styles.subTitle, subTitleStyle]}>
      {subTitle}
    </Text>
  );

/**
 * The balance line, an optional link that explains how to earn points, and then the button or the
 * subtitle that replaces it. Being a component of its own, it runs its hooks only when this face
 * is drawn.
 */
function Balance(props: RewardPointCardProps) {
  const { translate, totalRewardPoints, pointFormat, showEarnPointsHint, buttonTitle } = props;
  const { Profile_NeedHelpRequired } = useFeatureFlagHook();
  const { currentLanguageCode } = useLanguage();
  // Anything below one whole point counts as none, so 0.7 does too.
  const hasNoPoints = totalRewardPoints !== undefined && totalRewardPoints < 1;
  // With 0.7 points the button goes unless Profile_NeedHelpRequired is on; with 5 points only
  // `hideTradePointsBtn` removes it.
  const isButtonHidden = props.hideTradePointsBtn || (hasNoPoints && !Profile_NeedHelpRequired);
  return (
    <>
      <Text style={styles.text}>
        {translate?.HomeView_points_msg}{' '}
        <Text testID="txt_points_balance" style={styles.bold}>
          {pointsText(totalRewardPoints, pointFormat, translate, currentLanguageCode)}
        </Text>
      </Text>
      {!!showEarnPointsHint && <EarnPointsModal showEarnPointsHint={showEarnPointsHint} />}
      {isButtonHidden ? (
        <SubTitle {...props} testID="vw_free_goods_subtitle" />
      ) : (
        !!buttonTitle && (
          <PillButton title={buttonTitle} onPress={props.onPressTradePointsClick} testID="vw_trade_point_button" />
        )
      )}
    </>
  );
}

function Titles(props: RewardPointCardProps) {
  // The line height stands before `titleStyle` in the list, so a caller's own line height wins
  // over either value.
  const lineHeight = share(useLocalFeatureFlag().isIncreaseLineHeightForText ? 7.5 : 6.5);
  return (
    <View>
      <Text style={[styles.text, { lineHeight }, props.titleStyle]}>{props.title}</Text>
      <SubTitle {...props} testID="txt_points_sub_title" />
    </View>
  );
}
