import { useReducer, useRef } from 'react';
import { View } from 'react-native';

import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { share } from '@/theme';

import { StepColumn, ThresholdColumn } from './columns';
import { type Marker, markersOf } from './markers';
import { isGradient, scaleOf } from './scale';
import { styles } from './styles';
import type { StepProgressBarProps } from './types';

/** The bar reports its fill on every frame; only a report that changes a marker draws anything. */
function useMarkers(markersAt: (fill: number) => Marker[]) {
  const fill = useRef(0);
  const [, draw] = useReducer((drawings: number) => drawings + 1, 0);
  const markers = markersAt(fill.current);

  const follow = (value: number) => {
    const hasChanged = JSON.stringify(markersAt(value)) !== JSON.stringify(markersAt(fill.current));
    fill.current = value;
    if (hasChanged) draw();
  };
  return { markers, follow };
}

/** A progress bar with a marker for each level, or with one for a threshold. */
export function StepProgressBar(bar: StepProgressBarProps) {
  const scale = scaleOf(bar);
  const { markers, follow } = useMarkers(fill => markersOf(bar, scale.maxValue, fill));

  return (
    <ScaleProgressBar
      {...scale}
      type={bar.type}
      onAnimatedValue={follow}
      style={bar.style}
      progressBarStyle={[bar.progressBarStyle, bar.removeBorder && styles.noBorder]}
      filledProgressBarStyle={[!isGradient(bar) && styles.fill, bar.filledProgressBarStyle]}
    >
      {markers.map((marker, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a level is known by its position.
          key={index}
          style={[styles.place, { left: `${marker.position * 100}%`, marginLeft: -share(marker.offset) }]}
        >
          {bar.threshold?.value === undefined ? (
            <StepColumn bar={bar} marker={marker} index={index} />
          ) : (
            <ThresholdColumn bar={bar} marker={marker} />
          )}
        </View>
      ))}
    </ScaleProgressBar>
  );
}

StepProgressBar.Types = ScaleProgressBar.Types;
