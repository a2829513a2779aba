/*
 * Gives the notice its dashed box and lets the text fill the width beside the icon, so that long
 * wording wraps inside the border.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2),
    marginTop: share(4),
    marginHorizontal: share(6),
    padding: share(2),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: share(3),
    borderColor: color._7FB9EC,
    backgroundColor: color._f2f8fd,
  },
  text: { flex: 1, fontSize: share(3.5), color: color._171717 },
});
