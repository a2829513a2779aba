/*
 * Shows how far the user has come in a reward order by handing two translated labels and a
 * position to the step control. The caller owns the position.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { StepIndicatorControl } from '@/components/atoms/StepIndicatorControl';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * Finished and current steps share one fill and label colour, so only steps still to come look
 * different. The as const keeps values such as center as literal types instead of plain strings.
 */
const look = {
  size: 30,
  fill: { finished: color._ProgressBar_fill, current: color._ProgressBar_fill, unfinished: color._E5F2FC },
  separator: { finished: color._ProgressBar_fill, unfinished: color._E5F2FC },
  labelColor: { finished: color._171717, current: color._171717, unfinished: color._6C767F },
  labelSize: 14,
  labelAlign: 'center',
} as const;

/** The two steps of a reward order: delivery, and the order itself. */
export function StepIndicatorView({
  index = 0,
  testID = 'vw_Step_Indicator_View',
}: {
  /**
   * Counts from 0, the delivery step, so 1 stands for the order step.
   */
  index?: number;
  testID?: string;
}) {
  const { Translate: texts } = useTranslate();
  const steps = [{ label: texts.RewardOrderSummary_delivery_label }, { label: texts.RewardOrderSummary_Order_label }];
  return (
    <View {...identified(testID)} style={styles.container}>
      <View {...identified('place_reward_step_indicator_control')}>
        <StepIndicatorControl stepData={steps} stepIndex={index} customStyles={look} customLabel={false} />
      </View>
    </View>
  );
}
