/*
 * Styles of the "try this" label above a suggested product: green on pale green, rounded on its
 * right side only.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  tryThis: {
    alignSelf: 'flex-start',
    marginTop: 0,
    marginBottom: share(3),
    borderWidth: 1,
    borderColor: color._009639,
    borderTopRightRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._DEFFEB,
  },
  tryThisText: { maxWidth: share(70), color: color._009639 },
});
