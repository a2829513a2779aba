/*
 * Spreads title and switch to the two ends of a full-width row with a line below.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * `minHeight` rather than a fixed height lets the row grow with its content.
 */
export const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: share(9),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    marginVertical: 10,
    paddingBottom: 10,
    borderRadius: share(2.5),
    borderBottomWidth: 1,
    borderBottomColor: color._BORDER_COLOR,
    backgroundColor: color._fff,
  },
  title: { fontSize: share(4.75), fontWeight: '600', letterSpacing: 0.5, color: color._000 },
});
