/*
 * Styles shared by the calendar window, its header and its footer.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * `sheet` has no `flex`, so it is as tall as its content, sits at the bottom through the
 * backdrop's `flex-end`, and shrinks when room runs out. `page` fills the backdrop instead. The
 * two `rangeEnd` boxes share their row equally.
 */
export const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: color._WHITE,
  },
  page: { flex: 1, backgroundColor: color._WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    paddingTop: share(6),
    marginHorizontal: share(6),
  },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), color: color._0073DA },
  close: { fontSize: share(7), color: color._Neutral_Black },
  wavyBorder: { width: share(88) },
  singleDate: { marginHorizontal: share(6), marginBottom: share(3) },
  range: { flexDirection: 'row', paddingHorizontal: share(6), paddingVertical: share(3) },
  rangeEnd: { flex: 1 },
  label: { color: color._Disable_Text },
  date: { fontFamily: SourceSansProSemiBold, fontSize: share(4.3), color: color._Neutral_Black },
  placeholder: { color: color._Disable_Text },
});
