/*
 * Holds the measures that make circles, patches and texts fit the bar. Several depend on each
 * other: the patch is as high as the plain fill, and its sides reach out by exactly the border's
 * width. Alignment keys match the values of a marker's `align`, by which `StepCircle` looks them
 * up, with `gradient-` in front on a gradient bar.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Also used negatively in the patches, so a new width moves both together.
 */
const border = share(0.4);
const gradientBorder = share(1.5);
/**
 * A radius of half the size makes the square round.
 */
const circle = (size: number) => ({ width: share(size), height: share(size), borderRadius: share(size / 2) });
/** As high above the circle as below it, whatever the texts: so the circle stands on the bar. */
const texts = { height: share(11), maxWidth: '100%', paddingVertical: share(0.5), alignItems: 'center' } as const;

/**
 * Two lines of `text` at 5 each plus padding of 0.5 above and below fill the 11 of a text area
 * exactly, so a larger line height would overflow it.
 */
export const styles = StyleSheet.create({
  fill: { height: share(5) },
  noBorder: { borderWidth: 0 },
  place: { position: 'absolute', pointerEvents: 'none' },
  column: { maxWidth: share(21), alignItems: 'center' },
  centredColumn: { maxWidth: share(19) },
  wideColumn: { maxWidth: share(35) },
  above: { ...texts, justifyContent: 'flex-end' },
  below: texts,
  text: { fontSize: share(3.5), lineHeight: share(5), color: color._WHITE },
  past: { color: color._PaleSky },
  struck: { textDecorationLine: 'line-through' },
  success: { fontFamily: SourceSansProSemiBold, color: color._success },
  caption: { fontSize: share(2.5), color: color._Neutral_Black },
  gradientCaption: { fontSize: share(4), color: color._WHITE },
  circle: {
    ...circle(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: border,
    borderColor: theme.INPUT_BORDER_COLOR,
  },
  thresholdCircle: circle(8.5),
  gradientCircle: { ...circle(12), borderWidth: gradientBorder, borderColor: color._Modal_Gradient_Finish },
  patch: { position: 'absolute', height: share(5) },
  'flex-start': { left: '50%', right: -border },
  center: { left: -border, right: -border },
  'flex-end': { left: -border, right: '50%' },
  'gradient-flex-start': { left: '50%', right: -gradientBorder },
  'gradient-center': { left: -gradientBorder, right: -gradientBorder },
  'gradient-flex-end': { left: -gradientBorder, right: '50%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
