/*
 * Draws what stands at a marker: a text area above, a circle with an icon, and a text area below.
 * `StepColumn` and `ThresholdColumn` share `StepCircle` and differ in their texts. Position, fill
 * state, icon and alignment arrive ready in the `Marker`; the remaining choices of colour and text
 * are made here from the bar's props.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { color, theme } from '@/theme';

import type { Marker } from './markers';
import { amount, isGradient } from './scale';
import { styles } from './styles';
import type { StepProgressBarProps } from './types';

interface MarkerProps {
  bar: StepProgressBarProps;
  marker: Marker;
}

/**
 * Gives false for a missing or empty text, so no blank line takes up room. A "0" is not empty and
 * is shown.
 */
const Line = ({ text, style }: { text?: string; style: StyleProp<TextStyle> }) =>
  !!text && (
    <Text numberOfLines={1} style={style}>
      {text}
    </Text>
  );

/** The patch under the icon opens the circle's border towards the bar. */
function StepCircle({ bar, marker: { isFilled, icon, align } }: MarkerProps) {
  // Tested against undefined, because a threshold of 0 is still a threshold.
  const isThreshold = bar.threshold?.value !== undefined;
  const unfilled = isGradient(bar) ? color._Tints_Blue1 : color._WHITE;
  // Circle and patch share this colour; that is how the patch can hide the border where the bar
  // runs in.
  const background = { backgroundColor: isFilled ? color._ProgressBar_fill : unfilled };
  // Used only for an unfilled threshold, or an unfilled step on a gradient bar in the detail view.
  // Other icons get the primary colour.
  const lockColor = bar.isDetailView ? color._WHITE : color._0060b4;
  return (
    <View
      style={[
        styles.circle,
        isThreshold && styles.thresholdCircle,
        isGradient(bar) && styles.gradientCircle,
        background,
        bar.removeBorder && styles.noBorder,
      ]}
    >
      <View
        style={[
          styles.patch,
          isGradient(bar) ? styles[`gradient-${align}`] : styles[align],
          !bar.removeBorder && background,
          bar.circleShapePatchStyle,
        ]}
      />
      <Icon
        type={Icon.Types.MaterialCommunityIcons}
        name={icon}
        size={20}
        color={(isThreshold || (isGradient(bar) && bar.isDetailView)) && !isFilled ? lockColor : theme.PRIMARY_COLOR}
        style={icon === 'lock-open-outline' && styles.mirrored}
        testID="progress_bar_step_icon"
      />
    </View>
  );
}

/** A level: its target above the circle, its points below. */
export function StepColumn({ bar, marker, index }: MarkerProps & { index: number }) {
  const { currencyFormatForRewards, pointFormat } = useCurrencyFormatter();
  const { steps = [], pointsLabel, displayPtsNextLine } = bar;
  // `markersOf` makes one marker per step in the same order, so the index finds the marker's own
  // step. A target that is no number shows as 0.
  const target = amount(steps[index]?.dollarTarget);
  const points = pointFormat(amount(steps[index]?.pointsToAward));

  // Needs both flags: without `isFilledLevel` a filled step keeps its normal colour, and the last
  // one never swaps its target for `stepHeaderText`.
  const isPast = bar.isFilledLevel && marker.isFilled;
  // Later entries win, so `textStyle` can override the grey. The success style is added after this
  // list and overrides both.
  const look = [styles.text, isPast && styles.past, bar.textStyle];
  // Only the points are struck through; the target above stays readable.
  const pointsLook = [look, marker.isFilled && bar.lineThrough && styles.struck];
  return (
    <View style={[styles.column, bar.stepsWithCenterAligned && styles.centredColumn, bar.stepCircleContainerStyle]}>
      <View style={styles.above}>
        {isPast && index === steps.length - 1 && bar.stepHeaderText ? (
          <Line text={bar.stepHeaderText} style={[look, styles.success]} />
        ) : (
          <Line text={bar.isFormatCurrency ? currencyFormatForRewards(target) : String(target)} style={look} />
        )}
        <Line text={bar.headerSubTitle} style={look} />
      </View>
      <StepCircle bar={bar} marker={marker} />
      <View style={styles.below}>
        <Line text={pointsLabel && !displayPtsNextLine ? `${points} ${pointsLabel}` : points} style={pointsLook} />
        {displayPtsNextLine && <Line text={pointsLabel} style={pointsLook} />}
      </View>
    </View>
  );
}

export function ThresholdColumn({ bar, marker }: MarkerProps) {
  // The caption disappears once the marker is filled, unless `showTextForcefully` is set. The
  // empty area above remains, since its fixed height balances the one below and keeps the circle
  // on the bar.
  const { text, showTextForcefully } = bar.threshold ?? {};
  return (
    <View style={[styles.column, isGradient(bar) && styles.wideColumn, bar.stepCircleContainerStyle]}>
      <View style={styles.above} />
      <StepCircle bar={bar} marker={marker} />
      <View style={styles.below}>
        {(!marker.isFilled || showTextForcefully) && (
          <Line text={text} style={[isGradient(bar) ? styles.gradientCaption : styles.caption, bar.textStyle]} />
        )}
      </View>
    </View>
  );
}
