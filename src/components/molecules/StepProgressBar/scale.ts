import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { targetTypes } from '@/config/codes/targetTypes';

import type { StepProgressBarProps as Bar } from './types';

/** What is missing or no number counts as 0. */
export const amount = (value: number | string | undefined) => Number(value) || 0;

export const isGradient = ({ type }: Bar) => type === ScaleProgressBar.Types.gradient;

/** The ends of the bar and how far it is filled: in steps where it has several, else in the value's own unit. */
export function scaleOf(bar: Bar) {
  const targets = (bar.steps ?? []).map(step => amount(step.dollarTarget));
  const current = amount(bar.currentValue);
  const count = targets.length;
  const countsSteps = count > 1 || (count === 1 && !!bar.stepsWithCenterAligned);
  const minValue = count === 0 ? amount(bar.minValue) : Math.max(targets.lastIndexOf(bar.minValue ?? Number.NaN), 0);
  const maxValue = countsSteps ? count : amount(bar.maxValue);

  const reached = targets.findLastIndex(target => target <= current);
  const showsCurrent =
    bar.threshold?.value !== undefined ||
    (count === 1 && (bar.targetType === targetTypes.monthlyTargetLayered || (reached < 0 && !countsSteps))) ||
    (count === 0 && !!bar.removeBorder && !!bar.levelSpace?.some(Boolean));
  if (showsCurrent) return { minValue, maxValue, value: current };

  const fraction = fractionOf(bar, { targets, current, reached, maxValue });
  // A level must not show its tick before it is reached.
  const inSteps = reached + 1 + (fraction >= 1 ? 0.99 : Math.max(fraction, 0));
  // A lone step's scale is the owner's, on which "one step" would be a nearly empty bar.
  return { minValue, maxValue, value: count === 1 && !countsSteps ? Math.max(current, inSteps) : inSteps };
}

interface Standing {
  targets: number[];
  current: number;
  /** The position of the last step that is reached, -1 for none. */
  reached: number;
  maxValue: number;
}

/** Lets the fill look out from under a marker. */
const headStart = 0.1;

function fractionOf(bar: Bar, standing: Standing): number {
  const { reached, targets } = standing;
  const segment = segmentOf(bar, standing);
  if (!segment) return headStart;
  if (segment.progress === 0) return fractionOnStep(bar, standing);

  const percent = Number(((segment.progress / segment.span) * 100).toFixed(2));
  return percent / 100 + (percent < 90 && reached !== targets.length - 2 ? headStart : 0);
}

/** The way to the next step, and how much of it is done. */
function segmentOf({ currentStep = 0 }: Bar, { targets, current, reached }: Standing) {
  const from = targets[reached];
  const next = targets[reached + 1];
  if (next === undefined) return undefined;
  if (from !== undefined) return { span: next - from, progress: current - from };
  if (current === 0 || (currentStep !== 0 && currentStep <= 1)) return { span: next, progress: current };

  // Before the first step, the way is taken to be as long as the one after it.
  const second = targets[1];
  return second === undefined ? undefined : { span: second - next, progress: second - next - (next - current) };
}

function fractionOnStep(bar: Bar, { reached, maxValue }: Standing): number {
  const { threshold, tierAchieved: tier } = bar;
  if (reached < 0) return 0;
  if (threshold?.extraSpace === false) return 0.01;
  // A bar shows three tiers at a time.
  if (tier !== undefined && ((tier - 1) % 3) + 1 === reached + 1) return 0;
  if (reached > 0) return reached === 1 ? 0.2 : headStart;

  if (maxValue !== 2) return headStart + 0.15;
  if (bar.stepHeaderText) return headStart;
  if (isGradient(bar)) return headStart + 0.19;
  return headStart + (bar.stepsWithCenterAligned ? 0.14 : 0.17);
}
