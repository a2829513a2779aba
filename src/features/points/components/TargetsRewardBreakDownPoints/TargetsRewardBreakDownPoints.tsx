/*
 * Decides what the points card offers. Where a transfer is possible the card shows just the
 * balance, and up to two buttons for trading and transferring follow below it. In all other cases
 * the card carries one button of its own, to trade points or, with none, to learn how to earn
 * them. RewardPointCard still has the last word on whether that one button appears.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { PillButton } from '@/features/points/components/MedalCard';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { type PointsTexts, pointsText } from '@/features/points/pointsText';
import type { Texts } from '@/filters/filterTypes';

import { styles } from './styles';

interface TargetsRewardBreakDownPointsProps {
  translate: PointsTexts &
    Texts<
      | 'HomeView_tradePointsText'
      | 'RewardPointsCard_zeroPoints_ctaButton_title'
      | 'RewardView_trade_your_rewards'
      | 'RewardView_transfer_your_points'
    >;
  /**
   * Undefined is treated like zero when the buttons are chosen.
   */
  totalRewardPoints?: number;
  pointFormat: (points: number) => string;
  handleTradeForRewards?: () => void;
  handleTransferYourPoints?: () => void;
  handleLearnHowToEarnPoints?: () => void;
  isMultiStore?: boolean;
  /** Another store can take points. */
  isTransferYourPoints?: boolean;
  rewardCardTitle?: string;
  withPointsEarnedText?: boolean;
  showTradePointsForRewardButton?: boolean;
  /**
   * Rules just the buttons below the card. RewardPointCard reads the feature flag itself, so the
   * two should agree.
   */
  ClubLoyalty_Program?: boolean;
  cardContainerStyle?: StyleProp<ViewStyle>;
  currentLanguageCode?: string;
}

/** The points card of the screens about the account, which offers a transfer where one is possible. */
export function TargetsRewardBreakDownPoints(props: TargetsRewardBreakDownPointsProps) {
  const {
    translate,
    totalRewardPoints,
    pointFormat,
    withPointsEarnedText,
    cardContainerStyle,
    showTradePointsForRewardButton = true,
    ClubLoyalty_Program,
  } = props;
  // What both forms of the card have in common; the texts and the button differ.
  const card = { translate, totalRewardPoints, pointFormat, withPointsEarnedText, cardContainerStyle };
  // Any fraction above zero counts here, while RewardPointCard wants a whole point. With 0.7 the
  // trade title is chosen, yet the card may still hide the button.
  const hasPoints = (totalRewardPoints ?? 0) > 0;

  // All three must hold for the transfer form. A store that could transfer but has 0 points falls
  // into this branch and gets the button about earning.
  if (!(props.isMultiStore && props.isTransferYourPoints && hasPoints)) {
    return (
      <RewardPointCard
        {...card}
        type={1}
        buttonTitle={
          hasPoints ? translate.HomeView_tradePointsText : translate.RewardPointsCard_zeroPoints_ctaButton_title
        }
        onPressTradePointsClick={hasPoints ? props.handleTradeForRewards : props.handleLearnHowToEarnPoints}
      />
    );
  }
  // No `type` is passed, so the card shows title over subtitle, with the formatted balance as the
  // subtitle. In the club the trade button is left out and the transfer button takes the full
  // width.
  return (
    <>
      <RewardPointCard
        {...card}
        title={props.rewardCardTitle ?? translate.HomeView_points_msg}
        subTitle={pointsText(totalRewardPoints, pointFormat, translate, props.currentLanguageCode)}
      />
      <View style={styles.buttons}>
        {showTradePointsForRewardButton && !ClubLoyalty_Program && (
          <CardView shadowStyle={styles.shadow} style={styles.button}>
            <PillButton
              title={translate.RewardView_trade_your_rewards}
              onPress={props.handleTradeForRewards}
              testID="btn_trade_points"
            />
          </CardView>
        )}
        <CardView shadowStyle={styles.shadow} style={[styles.button, ClubLoyalty_Program && styles.wide]}>
          <PillButton
            title={translate.RewardView_transfer_your_points}
            onPress={props.handleTransferYourPoints}
            testID="btn_transfer_points"
          />
        </CardView>
      </View>
    </>
  );
}
