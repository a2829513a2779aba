/*
 * Lays out the capsule, the disc with its lock, and the message.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * `disc` has no height: the row stretches it to the capsule's share(20), which equals its width,
 * and the radius of half that makes it a circle.
 */
export const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    gap: share(2),
    height: share(20),
    overflow: 'hidden',
    borderRadius: share(15),
    backgroundColor: color._FFF9DB,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: share(20),
    borderRadius: share(10),
    backgroundColor: color._Gorse,
  },
  lock: { fontSize: share(12.5), color: theme.PRIMARY_COLOR, transform: [{ rotate: '-25deg' }] },
  message: { flexShrink: 1, justifyContent: 'center', width: '68%', paddingRight: share(2) },
  text: { fontSize: share(4), lineHeight: share(4.8), color: color._171717 },
});
