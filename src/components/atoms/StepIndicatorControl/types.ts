import type { TextStyle } from 'react-native';

export type StepState = 'finished' | 'current' | 'unfinished';

export interface Step {
  label: string;
  description?: string;
}

/** Sizes are in points. */
export interface StepIndicatorStyles {
  /** The diameter of a step's circle. */
  size?: number;
  currentSize?: number;
  fill?: Partial<Record<StepState, string>>;
  stroke?: Partial<Record<StepState, string>>;
  strokeWidth?: number;
  /** The line to a step takes the colour of that step: finished and current ones count as finished. */
  separator?: Partial<Record<'finished' | 'unfinished', string>>;
  separatorWidth?: number;
  /** Of the numbers in the circles. */
  numberSize?: number;
  /** Of labels that no `StepContent` draws. */
  labelColor?: Partial<Record<StepState, string>>;
  labelSize?: number;
  labelFont?: string;
  labelAlign?: TextStyle['textAlign'];
}
