/*
 * Holds the looks shared by the target list and its task cards, with sizes passed through share
 * and colours taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/** A plain record: markup reads no style sheets. */
export const description = { fontSize: share(4), textAlign: 'left', color: color._Neutral_Black } as const;

/**
 * Three slots of 27, two gaps of 3 and the list padding of 6 on both sides add up to 99 units of
 * share; raising one of them can push the third slot to a new row. The mark style places a button
 * at the right edge, and magnifier or cross adds bottom or top so that the two do not overlap. The
 * names error, review and success are looked up by infoClass, so renaming them breaks the status
 * box.
 */
export const styles = StyleSheet.create({
  list: { gap: share(4), padding: share(6) },
  block: { gap: share(3) },
  heading: { fontFamily: DomineRegular, fontSize: share(5.5), color: theme.PRIMARY_COLOR },
  label: { fontFamily: DomineRegular, fontSize: share(4.2), color: theme.PRIMARY_COLOR },
  link: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4),
    textAlign: 'left',
    textDecorationLine: 'underline',
    color: theme.PRIMARY_COLOR,
  },
  border: { width: '100%', marginLeft: 0, marginTop: 0 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: share(3) },
  slot: { width: share(27) },
  field: {
    width: share(27),
    height: share(27),
    borderWidth: 1,
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  placeholder: { width: '55%', height: '55%' },
  mark: {
    position: 'absolute',
    right: share(1),
    padding: share(1.25),
    borderRadius: share(5),
    backgroundColor: color._WHITE,
  },
  magnifier: { bottom: share(1) },
  cross: { top: share(1) },
  box: { width: '100%', marginHorizontal: 0, borderWidth: 1 },
  hint: { borderColor: color._0073DA },
  error: { borderColor: color._error, backgroundColor: color._FCEBEA },
  review: { borderColor: color._FFB72D, backgroundColor: color._FFF2D9 },
  success: { borderColor: color._success, backgroundColor: color._backgroundSuccess },
  errorIcon: { color: color._error },
  reviewIcon: { fontSize: share(7), color: color._F09E00 },
  successIcon: { color: color._success },
});
