/*
 * Turns a bar's props and its current fill into plain marker data for drawing. A threshold value
 * replaces the steps with a single marker; otherwise each step gets one. With several steps the
 * fill is counted in steps, while for a lone uncentred step or a threshold it is in the value's
 * own unit. Nothing is kept between calls, so the caller can compare the results for two fills to
 * see whether a new drawing is needed.
 */
import { SellMoreType } from '@/config/constants/activities';

import { amount, isGradient } from './scale';
import type { StepProgressBarProps as Bar, Threshold } from './types';

export interface Marker {
  /** Where it stands, as a part of the bar's width. */
  position: number;
  /** How far before that its column begins, in hundredths of the screen's width. */
  offset: number;
  isFilled: boolean;
  icon: 'lock-outline' | 'lock-open-outline' | 'check';
  /** An end means that the bar does not go on at that side. */
  align: 'flex-start' | 'center' | 'flex-end';
}

/** The markers while the bar's fill stands for the given value. */
export function markersOf(bar: Bar, maxValue: number, fill: number): Marker[] {
  const { threshold, steps = [] } = bar;
  // Tests for undefined, so a threshold of 0 still yields its marker.
  if (threshold?.value === undefined) return steps.map((_, index) => stepMarker(bar, index, maxValue, fill));
  return [thresholdMarker(bar, { ...threshold, value: threshold.value }, maxValue, fill)];
}

const iconOf = ({ hasLockIcon }: Bar, isFilled: boolean) => (isFilled && !hasLockIcon ? 'check' : 'lock-outline');

/** Where in its slot a step stands. */
function getSpacing(bar: Bar, count: number, index: number): number {
  if (bar.stepsWithCenterAligned) {
    if (index === 0) return count === 1 ? 0.24 : 0.8;
    if (index === 1) return count === 2 ? 0.95 : 0.86;
    return 1.11;
  }
  // From three steps on, each stands at the end of its slot: thirds for three. One or two steps
  // are nudged by the factors below; for a plain second of two without subtitle that gives (1 +
  // 1.11) / 2 = 1.055, just past the bar's end.
  if (count > 2) return 1;
  if (index === 1 && !bar.headerSubTitle) return 1.11;
  if (isGradient(bar)) return count === 2 && index === 0 ? 1.13 : 1;
  return index === 0 ? 1.06 : 0.94;
}

function stepMarker(bar: Bar, index: number, maxValue: number, fill: number): Marker {
  const { steps = [], levelSpace: [extraSlots, shift] = [0, 0] } = bar;
  // Extra slots widen the divisor and move the steps closer together; a negative number is ignored
  // there. The shift is added to each step as it is.
  const place = {
    position: (index + getSpacing(bar, steps.length, index) + shift) / (steps.length + Math.max(extraSlots, 0)),
    offset: 12,
    align: index === steps.length - 1 ? 'flex-end' : 'center',
  } as const;
  if (steps.length > 1) {
    // Step 0 is filled from 1 on, step 1 from 2 on: a fill of 1.6 fills only the first.
    const isFilled = fill >= index + 1;
    return { ...place, isFilled, icon: iconOf(bar, isFilled) };
  }

  const current = amount(bar.currentValue);
  const target = amount(steps[0]?.dollarTarget);
  // A centred lone step looks at the current value, not the moving fill, and counts as filled from
  // half its target: 60 of 100 gives an open lock, 100 a tick. Otherwise the fill must reach the
  // maximum, and a maximum of 0 never fills it.
  const isFilled = bar.stepsWithCenterAligned ? current >= target / 2 : maxValue > 0 && fill >= maxValue;
  const filledIcon = current >= target ? 'check' : 'lock-open-outline';
  return { ...place, isFilled, icon: isFilled ? filledIcon : 'lock-outline' };
}

function thresholdMarker(bar: Bar, threshold: Threshold & { value: number }, maxValue: number, fill: number): Marker {
  const { value, percentage, text, type } = threshold;
  // Undefined when either number is 0, which also avoids dividing by 0.
  const part = value && maxValue ? value / maxValue : undefined;
  // A given percentage takes precedence; else 5 of 10 becomes 50.
  const percent = percentage ?? (part && Math.round(part * 100));
  const isAtMost = (limit: number) => percent !== undefined && percent <= limit;

  const isFilled = fill >= value;
  const isNarrow = isFilled || !text || isAtMost(25) || type === SellMoreType.CoolerShelfParticipation;
  // Roughly half the column's width, to centre it on its position: 4.3 for a bare circle of 8.5,
  // 10.5 for a captioned column of up to 21.
  const offsets = isGradient(bar) ? { narrow: 6, wide: 17 } : { narrow: 4.3, wide: 10.5 };
  // Up to 10 % the start alignment wins over this one.
  const endsHere = value === fill || amount(percent) > 95;
  const laterAlign = endsHere ? 'flex-end' : 'center';
  return {
    position: (percentage ? percentage / 100 : amount(part)) * (amount(percentage) > 90 || part === 1 ? 0.935 : 1),
    offset: isNarrow ? offsets.narrow : offsets.wide,
    isFilled,
    icon: iconOf(bar, isFilled),
    align: isAtMost(10) ? 'flex-start' : laterAlign,
  };
}
