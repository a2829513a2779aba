/*
 * Draws a set of step progress bars that share one current value and one type, so a press on
 * either button changes all of them at once. The bars differ in the props kept in a table, whose
 * keys become the headings. Two points tags follow, one with an icon.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { StepProgressBar } from '@/components/molecules/StepProgressBar';
import type { StepProgressBarProps } from '@/components/molecules/StepProgressBar/types';
import { Tag } from '@/components/molecules/Tag';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/sections/styles';

/**
 * Gives each target five points per unit: steps(150, 300) yields targets 150 and 300 with 750 and
 * 1500 points.
 */
const steps = (...targets: number[]) =>
  targets.map(dollarTarget => ({ dollarTarget, pointsToAward: dollarTarget * 5 }));

/**
 * The last target in each list of steps is 300, equal to the maxValue given below, so a new entry
 * should keep to that scale. The threshold entry has no steps at all.
 */
const bars: Record<string, StepProgressBarProps> = {
  'One step': { steps: steps(300) },
  'Two steps': { steps: steps(150, 300), headerSubTitle: 'products' },
  'Three steps': { steps: steps(100, 200, 300), lineThrough: true, displayPtsNextLine: true },
  'One step, centred': { steps: steps(300), stepsWithCenterAligned: true, levelSpace: [1, 1] },
  'Two steps, centred': { steps: steps(150, 300), stepsWithCenterAligned: true },
  'Three steps, centred': { steps: steps(100, 200, 300), stepsWithCenterAligned: true, isFormatCurrency: true },
  'A threshold': { threshold: { value: 180, text: 'Minimum to earn' } },
};

/**
 * Tag takes the component itself and not an element. Defined out here it keeps its identity
 * between renders, so React does not remount the icon.
 */
const Tick = () => <Icon type={Icon.Types.MaterialCommunityIcons} name="check" size={20} style={styles.onFilled} />;

export default function Levels() {
  // Adds 50 and wraps at 350, so from 150 it goes 200, 250, 300 and then 0. Both the empty and the
  // full bar are reached.
  const [value, setValue] = useState(150);
  // One flag sets both the type and isDetailView, so the gradient look comes together with the
  // detail view.
  const [isGradient, setGradient] = useState(false);
  const type = StepProgressBar.Types[isGradient ? 'gradient' : 'normal'];
  return (
    <InMarket>
      <View style={styles.row}>
        <Button
          isTextButton
          title={`${value}: go on`}
          onPress={() => setValue((value + 50) % 350)}
          testID="next_value"
        />
        <Button isTextButton title="Other type" onPress={() => setGradient(!isGradient)} testID="other_type" />
      </View>
      {Object.entries(bars).map(([name, bar]) => (
        <Example key={name} name={name}>
          <View style={[styles.blue, styles.levels]}>
            <StepProgressBar
              {...bar}
              type={type}
              currentValue={value}
              maxValue={300}
              pointsLabel="pts"
              isDetailView={isGradient}
            />
          </View>
        </Example>
      ))}
      <Example name="Points tags">
        <Tag points="1,500 pts" />
        <Tag points="Completed" Icon={Tick} />
      </Example>
    </InMarket>
  );
}
