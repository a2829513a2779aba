/*
 * Styles a tile that holds a text and a control side by side; the text takes the room that is
 * left.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * The shadow properties work on iOS and elevation on Android, so a change of depth needs both.
 */
export const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    margin: share(1.5),
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.08,
    shadowRadius: share(2),
    elevation: 5,
  },
  selected: { borderColor: color._0073DA },
  text: { flex: 1, fontSize: share(4) },
});
