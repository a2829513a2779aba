/*
 * Shows a reward's title, points and redeem button, plus a dot and a text when it is out of stock.
 * The button doesn't redeem anything by itself: it hands a tab, a screen and the reward's id to
 * redirectToView, which the parent supplies. Button styles from the parent are applied after the
 * defaults, so they override them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Dot } from '@/components/atoms/Dot';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { Nested } from '@/config/routes/routeParameters';
import { stackViews, views } from '@/config/routes/views';
import type { FormattedReward } from '@/features/rewards/types';
import type { Texts } from '@/filters/filterTypes';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * Exported because RewardCard and the carousel build their own props from it; a prop added here
 * becomes part of RewardCard's too.
 */
export interface RewardCardContentProps {
  data: FormattedReward;
  currentLanguageCode: string;
  translate: Texts<'Rewards_Catalogue_Redeem_Now' | 'Rewards_Catalogue_Out_Of_Stock'>;
  /**
   * The params must fit both tabs, since which of the two is used is decided at run time.
   */
  redirectToView: (
    tab: typeof stackViews.homeTab | typeof stackViews.rewardsTab,
    params: Nested<'HomeTab'> & Nested<'RewardsTab'>,
  ) => void;
  /** Opens the detail in the Home tab. */
  redirectFromHome?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
  testIDContextString?: string;
}

/** What a reward's card says below the picture. */
export function RewardCardContent({
  data,
  currentLanguageCode,
  translate,
  redirectToView,
  redirectFromHome,
  buttonStyle,
  btnTextStyle,
  testIDContextString,
}: RewardCardContentProps) {
  // A missing inStock counts as out of stock: the note shows and the button is disabled.
  const { id, inStock } = data;
  // With redirectFromHome unset the detail opens in the Rewards tab.
  const tab = redirectFromHome ? stackViews.homeTab : stackViews.rewardsTab;
  return (
    <View style={styles.content}>
      <View>
        <Text testID={`vw_rewards_content_reward_${id}`} style={styles.name}>
          {textIn(data.title, currentLanguageCode)}
        </Text>
        <Text testID={`vw_rewards_content_points_${id}`} style={styles.price}>
          {data.pointsDisplay}
        </Text>
        {!inStock && (
          <View style={styles.stock}>
            <Dot containerStyle={styles.dotBox} dotStyle={styles.dot} />
            <Text testID={`vw_rewards_out_of_stock_${id}`} style={styles.stockText}>
              {translate.Rewards_Catalogue_Out_Of_Stock}
            </Text>
          </View>
        )}
      </View>
      <View {...identified(`vw_rewards_content_btn_${id}`)}>
        <Button
          title={translate.Rewards_Catalogue_Redeem_Now}
          disabled={!inStock}
          onPress={() => redirectToView(tab, { screen: views.rewardProof, params: { rewardId: id } })}
          style={[styles.button, buttonStyle]}
          textStyle={[styles.buttonText, btnTextStyle]}
          testID={`redeem_now_btn_${id}`}
          testIDContext={testIDContextString}
        />
      </View>
    </View>
  );
}
