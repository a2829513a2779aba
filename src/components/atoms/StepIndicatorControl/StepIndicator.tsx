/*
 * Draws a row or column of steps, each a circle between two half lines with a label from the
 * caller. A step's state follows from comparing its position with the current one, and that state
 * picks the size and colours of the circle and is handed on to `renderLabel`. Nothing is stored,
 * so a new `currentPosition` is enough to move the progress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { color } from '@/theme';

import { styles } from './styles';
import type { StepIndicatorStyles, StepState } from './types';

interface StepIndicatorProps {
  stepCount: number;
  /** Without one no step is current, and none is finished. */
  currentPosition?: number | null;
  isVertical: boolean;
  look: StepIndicatorStyles;
  /** Inside the circle of a step; its number unless given. */
  renderStep?: (position: number) => ReactNode;
  renderLabel: (position: number, state: StepState) => ReactNode;
}

/**
 * The loose comparison catches null and undefined but not 0, which is the first step. With
 * `current` 1, positions 0, 1 and 2 are finished, current and unfinished.
 */
function stateOf(position: number, current: number | null | undefined): StepState {
  if (current == null || position > current) return 'unfinished';
  return position === current ? 'current' : 'finished';
}

/** Circles with lines between them, and a label for each. */
export function StepIndicator({
  stepCount,
  currentPosition,
  isVertical,
  look,
  renderStep,
  renderLabel,
}: StepIndicatorProps) {
  const { size = 25, currentSize = size, strokeWidth = 0, separatorWidth = 2 } = look;
  const positions = Array.from({ length: stepCount }, (_, position) => position);

  /** The half of a line on one side of a circle; `step` is the one that the whole line leads to. */
  const line = (step: number) => {
    // Two neighbours draw one line between them: step 0 calls `line(1)` after its circle and step
    // 1 calls it before its own. The same argument gives both halves the same colour.
    const isReached = stateOf(step, currentPosition) !== 'unfinished';
    const backgroundColor = look.separator?.[isReached ? 'finished' : 'unfinished'] ?? color._fff;
    // With three steps, `line(0)` and `line(3)` lead nowhere. They stay colourless but are still
    // laid out, which keeps the first and last circles in the middle of their tracks.
    const isWithin = step > 0 && step < stepCount;
    const thickness = isVertical ? { width: separatorWidth } : { height: separatorWidth };
    return <View style={[styles.line, thickness, isWithin && { backgroundColor }]} />;
  };

  return (
    <View {...identified('step_indicator')} style={isVertical ? styles.column : styles.row}>
      {positions.map(position => {
        const state = stateOf(position, currentPosition);
        // With `size` 25 and `currentSize` 35, the current circle has a radius of 17.5 and the
        // others 12.5.
        const diameter = state === 'current' ? currentSize : size;
        const circle = {
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          borderWidth: strokeWidth,
          borderColor: look.stroke?.[state],
          backgroundColor: look.fill?.[state] ?? color._ProgressBar_fill,
        };
        // A vertical track is as wide as the larger of the two sizes, so the labels line up
        // although the current circle may differ from the rest.
        return (
          <View key={position} style={isVertical ? styles.verticalStep : styles.horizontalStep}>
            <View
              style={
                isVertical ? [styles.verticalTrack, { width: Math.max(size, currentSize) }] : styles.horizontalTrack
              }
            >
              {line(position)}
              <View style={[styles.circle, circle]}>
                {renderStep ? (
                  renderStep(position)
                ) : (
                  <Text style={[styles.number, !!look.numberSize && { fontSize: look.numberSize }]}>
                    {position + 1}
                  </Text>
                )}
              </View>
              {line(position + 1)}
            </View>
            <View style={isVertical ? styles.verticalLabel : undefined}>{renderLabel(position, state)}</View>
          </View>
        );
      })}
    </View>
  );
}
