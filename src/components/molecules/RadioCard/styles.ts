/*
 * Sets the card's frame, shadow and chosen state. selected changes the border's colour but not its
 * width, so nothing moves on a choice. The shadow needs both sets of values: offset, opacity and
 * radius work on iOS, elevation on Android.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: share(4),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  selected: { borderColor: color._0073DA },
  raised: {
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.08,
    shadowRadius: share(3),
    elevation: 8,
  },
  content: { flex: 1 },
});
