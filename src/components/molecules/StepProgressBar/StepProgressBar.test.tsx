/*
 * Checks the progress bar in three layers: the fill computed by `scaleOf`, the markers that
 * `markersOf` derives from it, and how often the component draws while the fill moves. The first
 * two are pure functions tested by tables of named cases; the third renders the real component and
 * feeds it fill values by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { type Marker, markersOf } from './markers';
import { StepProgressBar } from './StepProgressBar';
import { scaleOf } from './scale';
import type { StepProgressBarProps as Bar } from './types';

/**
 * Builds a bar from a value and its targets in ascending order; the points are the same
 * throughout, as the scale ignores them.
 */
const at = (currentValue: number | undefined, ...targets: number[]): Bar => ({
  currentValue,
  steps: targets.map(dollarTarget => ({ dollarTarget, pointsToAward: 10 })),
});
const three = (current?: number) => at(current, 100, 200, 300);
const centred = { stepsWithCenterAligned: true };
const gradient = { type: StepProgressBar.Types.gradient };
const halfWay = { maxValue: 10, threshold: { value: 5, text: 'Minimum' } };

// The expected fill counts whole steps plus a fraction. For 150 of 100, 200, 300, one step is
// reached and half of the next is done, plus a head start of 0.1: 1.6. At 49,999 of 50,000 the
// share rounds to 100 %, but is capped at 0.99, hence 1.99.
test.each<[string, Bar, number]>([
  ['half way to the second step', three(150), 1.6],
  ['half way to the last', three(250), 2.5],
  ['on the first step', three(100), 1.25],
  ['on the first of two', { ...at(100, 100, 200), ...gradient }, 1.29],
  ['on the second', three(200), 2.2],
  ['on an achieved tier', { ...three(200), tierAchieved: 5 }, 2],
  ['without extra space', { ...three(200), threshold: { extraSpace: false } }, 2.01],
  ['beyond the last', three(900), 3.1],
  ['nothing yet', three(0), 0],
  ['before the first step', at(50, 100, 300, 600), 0.85],
  ['before it, on level 1', { ...at(50, 100, 300, 600), currentStep: 1 }, 0.6],
  ['a single step', { ...at(60, 100), maxValue: 100 }, 60],
  ['a single step that is reached', { ...at(100, 100), maxValue: 100 }, 100],
  ['a single centred step', { ...at(60, 100), ...centred }, 0.1],
  ['a single monthly step', { ...at(120, 100), targetType: 'Monthly Target Layered' }, 120],
  ['a threshold', { ...halfWay, currentValue: 7 }, 7],
  ['neither steps nor threshold', { maxValue: 10, currentValue: 7 }, 0.1],
  ['one short of a step', at(49_999, 100, 50_000), 1.99],
  ['far below steps that lie close', at(10, 1000, 1100, 1200), 0],
  ['a span of 0', at(50, 100, 100), 0],
  ['no value', three(), 0],
])('the value %s', (_, bar, value) => {
  // Sums such as 1 + 0.5 + 0.1 need not be exact in floating point, so a strict comparison could
  // fail.
  expect(scaleOf(bar).value).toBeCloseTo(value, 5);
});

test.each<[string, Bar, Partial<Marker>[]]>([
  [
    'three steps',
    three(150),
    [
      { position: 1 / 3, icon: 'check' },
      { position: 2 / 3, icon: 'lock-outline' },
      { position: 1, align: 'flex-end' },
    ],
  ],
  ['two with room', { ...at(0, 1, 2), ...centred, levelSpace: [2, 1] }, [{ position: 0.45 }, { position: 0.7375 }]],
  ['half a centred step', { ...at(60, 100), ...centred }, [{ isFilled: true, icon: 'lock-open-outline' }]],
  ['a whole one', { ...at(100, 100), ...centred, hasLockIcon: true }, [{ icon: 'check' }]],
  ['a threshold', halfWay, [{ position: 0.5, offset: 10.5, isFilled: false }]],
  ['a threshold on gradient', { ...halfWay, ...gradient }, [{ offset: 17 }]],
  ['96 %', { threshold: { value: 5, percentage: 96 } }, [{ position: 0.96 * 0.935, align: 'flex-end' }]],
  ['8 %', { threshold: { value: 5, percentage: 8, text: 'Minimum' } }, [{ align: 'flex-start', offset: 4.3 }]],
  ['a threshold of 0', { threshold: { value: 0 } }, [{ position: 0, isFilled: true }]],
  ['nothing', { maxValue: 10 }, []],
])('the markers of %s', (_, bar, markers) => {
  const { maxValue, value } = scaleOf(bar);
  // Fields may be left out, but the array's length must match, so the last case proves that there
  // are no markers.
  expect(markersOf(bar, maxValue, value)).toMatchObject(markers);
});

test('it draws again only when the fill passes a marker', () => {
  jest.useFakeTimers();
  const drawn = jest.fn();
  render(
    <Profiler id="bar" onRender={drawn}>
      <StepProgressBar {...at(undefined, 100, 200)} isFilledLevel stepHeaderText="Done" pointsLabel="pts" />
    </Profiler>,
    { wrapper: appProviders(createTestStore()) },
  );
  // No layout happens under Jest, so the bar's width has to be delivered as an event.
  fireEvent(screen.getByTestId('sclae_progress_bar_layout_view'), 'layout', {
    nativeEvent: { layout: { width: 300 } },
  });
  expect(screen.getAllByText('10 pts')).toHaveLength(2);

  // Forgets the drawings caused by mounting and layout, so that only those of the loop count.
  drawn.mockClear();
  // Dividing an integer hits 1 and 2 exactly; adding up 0.1 would drift and could miss the
  // markers' limits.
  for (let tenths = 1; tenths <= 20; tenths++) {
    act(() => screen.UNSAFE_getByType(ScaleProgressBar).props.onAnimatedValue(tenths / 10));
  }
  // One drawing at fill 1 and one at fill 2; the other 18 reports change no marker.
  expect(drawn).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Done')).toBeTruthy();
});
