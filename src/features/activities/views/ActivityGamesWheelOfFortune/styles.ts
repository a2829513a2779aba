/*
 * Styles of the wheel's screen, whose background is positioned absolutely and so takes no room
 * from the content.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

/**
 * `busy` replaces the colour set by `spin`, so it must follow it in the style array.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  stage: { flex: 1, justifyContent: 'center', gap: share(12), paddingBottom: share(8) },
  spin: {
    marginHorizontal: share(14),
    paddingVertical: share(3.5),
    borderRadius: share(25),
    backgroundColor: color._FFE14A,
  },
  busy: { backgroundColor: color._Disable_Buttons },
  spinText: { fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
});
