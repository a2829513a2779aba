/*
 * Turns a spend and a target into one of three small views. stageOf alone decides which; the view
 * then takes its words from useTargetWording or, once the target is reached, from the caller's
 * title. The first view can be pressed and leads to the brands in the order tab, while the other
 * two are plain text.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { stackViews, views } from '@/config/routes/views';
import { isCEStore } from '@/features/catalogue/loading/nextStep';
import { stageOf } from '@/features/targets/cards/progress';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

interface TargetDetailsProps {
  maxValue: number;
  currentVal: number;
  congratsTitle: string;
  titleStyle?: StyleProp<TextStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
}

/** Over the right end of a progress bar: a link to begin, what is missing, or the congratulation. */
export const TargetDetails = memo(function TargetDetails({
  maxValue,
  currentVal,
  congratsTitle,
  titleStyle,
  btnTextStyle,
}: TargetDetailsProps) {
  const { texts, money } = useTargetWording();
  const { RedirectToView } = useNavigate();
  const isCEStoreType = useAppSelector(isCEStore);

  // The two numbers are put into the shape that stageOf takes. There is no default case, so a new
  // stage would need its own case here to show anything.
  switch (stageOf({ dollarTarget: maxValue, dollarSpend: currentVal })) {
    // Stores that isCEStore matches get no link, and the place over the bar stays empty.
    case 'notBegun':
      return isCEStoreType ? null : (
        <Button
          isTextButton
          testID="progress_bar_start_order_button"
          title={texts.TargetProgress_startOrdering}
          onPress={() =>
            RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } })
          }
          mainContainer={styles.block}
          textStyle={[styles.link, btnTextStyle]}
        />
      );
    case 'reached':
      return (
        <Text testID="progress_bar_congrats_title" style={[styles.block, styles.congrats, titleStyle]}>
          {congratsTitle}
        </Text>
      );
    // What is missing is the target less the spend: with 500 to reach and 180 spent, money formats
    // 320.
    case 'underWay':
      return (
        <View style={styles.block}>
          <Text testID="progress_bar_remaining_target" style={[styles.word, styles.amount, titleStyle]}>
            {money(maxValue - currentVal)}
          </Text>
          <Text testID="progress_bar_remaining_target_text" style={[styles.word, titleStyle]}>
            {` ${texts.TargetProgress_remaining}`}
          </Text>
        </View>
      );
  }
});
