import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import type { ValueOf } from '@/utils/values';

export interface Step {
  dollarTarget: number | string;
  pointsToAward: number | string;
}

export interface Threshold {
  /** With it the bar has this one marker in place of its steps. */
  value?: number;
  percentage?: number;
  text?: string;
  /** A `SellMoreType`. */
  type?: string;
  /** Keeps the text once the threshold is reached. */
  showTextForcefully?: boolean;
  /** False ends the fill right at a step that is just reached. */
  extraSpace?: boolean;
}

export interface StepProgressBarProps {
  type?: ValueOf<typeof ScaleProgressBar.Types>;
  /** In ascending order of target. */
  steps?: readonly Step[];
  stepsWithCenterAligned?: boolean;
  /** The level's number; it counts only while no step is reached. */
  currentStep?: number;
  currentValue?: number;
  /** With steps, the target of the one at which the scale starts. */
  minValue?: number;
  maxValue?: number;
  threshold?: Threshold;
  pointsLabel?: string;
  /** A second line under each target. */
  headerSubTitle?: string;
  isFormatCurrency?: boolean;
  /** Greys the texts of filled steps, and allows `stepHeaderText`. */
  isFilledLevel?: boolean;
  /** Stands over the last step once that is filled. */
  stepHeaderText?: string;
  lineThrough?: boolean;
  hasLockIcon?: boolean;
  /** Slots added to the number of steps, and to each step's position. */
  levelSpace?: readonly [number, number];
  /** The tier that the back end counts as achieved. */
  tierAchieved?: number;
  displayPtsNextLine?: boolean;
  isDetailView?: boolean;
  /** One of `targetTypes`. */
  targetType?: string;
  removeBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  filledProgressBarStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  stepCircleContainerStyle?: StyleProp<ViewStyle>;
  circleShapePatchStyle?: StyleProp<ViewStyle>;
}
