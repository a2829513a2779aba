/*
 * Draws the label of a step with its description below, and pads them according to the step's
 * position and the kind of order. The description isn't passed in: it is looked up in `stepData`
 * by the label.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';
import type { Step } from './types';

interface StepContentProps {
  label: string;
  position: number;
  /**
   * Labels should differ: the lookup stops at the first match, so a second step with the same
   * label would show the first one's description.
   */
  stepData: Step[];
  isSplit?: boolean;
  isSplitRule?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `isSplit` wins when both flags are set. With it, position 0 is padded above and later ones
 * below; with `isSplitRule` alone, position 0 gets both.
 */
function spacing(position: number, isSplit: boolean, isSplitRule: boolean): StyleProp<ViewStyle> {
  const isFirst = position === 0;
  if (isSplit) return isFirst ? styles.spaceAbove : styles.spaceBelow;
  if (isSplitRule) return [isFirst && styles.spaceAbove, styles.spaceBelow];
  return styles.spaceAbove;
}

/** The texts beside a step. */
export function StepContent({
  label,
  position,
  stepData,
  isSplit = false,
  isSplitRule = false,
  labelStyle,
  containerStyle,
}: StepContentProps) {
  return (
    <View
      {...identified('step_content_container')}
      style={[styles.content, spacing(position, isSplit, isSplitRule), containerStyle]}
    >
      <View {...identified('step_title_container')}>
        <Text accessible testID="step_title_text" style={[styles.title, labelStyle]}>
          {label}
        </Text>
      </View>
      <View accessible testID="step_decription_container" accessibilityLabel="step_description_container">
        <Text accessible testID="step_description_text" style={styles.description}>
          {stepData.find(step => step.label === label)?.description}
        </Text>
      </View>
    </View>
  );
}
