/*
 * Holds the styles that the header's parts share, with most lengths passed through `share` and the
 * main colours taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { color, DomineSemiBold, share, theme } from '@/theme';

/**
 * The column widths depend on each other: 10% + 80% + 40% - 30% = 100%, so the right column still
 * ends at the row's edge. Change one width and the negative margin has to follow. The vertical
 * padding of `header` must stay a non-zero number, because `useHeaderStyle` adds the status bar's
 * inset to numbers only; a percentage would get no inset.
 */
export const styles = StyleSheet.create({
  header: {
    paddingHorizontal: share(2.5),
    paddingVertical: share(3.5),
    backgroundColor: theme.Header_Background_color,
  },
  shadow: {
    borderBottomLeftRadius: share(6.2),
    borderBottomRightRadius: share(6.2),
    shadowColor: '#142D2F31',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: share(4),
  },

  row: { flexDirection: 'row', alignItems: 'center' },
  left: { width: '10%' },
  center: { width: '80%', alignItems: 'center' },
  // Takes a tenth of the row, but lets what is wider reach over the centre.
  right: { width: '40%', marginLeft: '-30%', alignItems: 'flex-end' },

  icon: { fontSize: share(7.5), color: theme.Header_Icon_Color },
  account: { height: share(12.5), justifyContent: 'center' },
  title: {
    fontFamily: DomineSemiBold,
    fontSize: share(4.5),
    letterSpacing: 0.5,
    textAlign: 'center',
    color: color._BLACK,
  },
  logo: { width: share(30), height: share(16.5), marginVertical: share(-3) },

  group: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  groupWithoutBell: { marginRight: share(2.5) },
  registerGroup: { marginRight: share(3) },
  search: { width: share(12.5), height: share(12.5), alignItems: 'center', justifyContent: 'center' },
  searchWithoutBell: { marginRight: share(3) },
  close: { width: share(8), height: share(8), alignItems: 'center', justifyContent: 'center' },
  downloadIcon: { fontSize: share(6.5), color: color._BLACK },
});
