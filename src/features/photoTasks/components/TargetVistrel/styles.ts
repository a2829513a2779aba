/*
 * Holds the look of a task card: fixed styles for its parts, and a function for the step
 * indicator, whose colours depend on the verdict.
 */
import { StyleSheet } from 'react-native';

import type { StepIndicatorStyles } from '@/components/atoms/StepIndicatorControl/types';
import type { CardState } from '@/features/photoTasks/rules/card';
import { color, SourceSansProBold, share, theme } from '@/theme';

/**
 * A verdict colours the current and the unfinished steps alike, while finished ones stay pale
 * blue. With 'error', both fill and stroke of the current step take the error colour. With the
 * empty class `verdict` is undefined and each `??` falls back: white with a blue stroke for the
 * current step, grey for the unfinished ones.
 */
export function stepLook(stepClass: CardState['stepClass']): StepIndicatorStyles {
  const verdict = { '': undefined, error: color._error, completed: color._success }[stepClass];
  return {
    size: 24,
    strokeWidth: 1,
    fill: { finished: color._cce3f8, current: verdict ?? color._WHITE, unfinished: verdict ?? color._E0E4E8 },
    stroke: { finished: color._cce3f8, current: verdict ?? color._0073DA, unfinished: verdict ?? color._E0E4E8 },
    separator: { finished: color._0073DA, unfinished: color._E0E4E8 },
    labelColor: { finished: color._4d5256, current: color._Neutral_Black, unfinished: color._4d5256 },
    labelSize: share(3),
    labelAlign: 'center',
  };
}

/**
 * `completed` and `error` are looked up by step class, so their names must match its values. `tag`
 * lets touches through to the card beneath, and the larger top padding of `texts` keeps the title
 * clear of it. `marginTop: 'auto'` pushes the button to the card's lower end.
 */
export const styles = StyleSheet.create({
  block: { marginHorizontal: share(6), marginVertical: share(3) },
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: color._WHITE,
  },
  panel: {
    width: share(27),
    minHeight: share(44),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color._Tints_Blue,
  },
  tall: { minHeight: share(60) },
  amber: { backgroundColor: color._FFF2D9 },
  picture: { width: share(21), height: share(26) },
  texts: { flex: 1, gap: share(2), padding: share(3), paddingTop: share(10) },
  title: { fontFamily: SourceSansProBold, fontSize: share(4.2), color: color._Neutral_Black },
  date: { fontSize: share(3.4), color: color._4d5256 },
  buttonRow: { marginTop: 'auto', alignItems: 'flex-end' },
  button: {
    alignSelf: 'flex-end',
    paddingHorizontal: share(5),
    borderWidth: 1,
    borderRadius: share(10),
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: theme.PRIMARY_COLOR,
  },
  white: { backgroundColor: color._WHITE },
  whiteText: { color: color._WHITE },
  blueText: { color: theme.PRIMARY_COLOR },
  tag: { position: 'absolute', top: share(-2), left: 0, right: share(-2), pointerEvents: 'none' },
  tagRow: { marginHorizontal: 0 },
  completed: { gap: share(1), backgroundColor: color._success },
  error: { gap: share(1), backgroundColor: color._error },
});
