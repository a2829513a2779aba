/*
 * Lays out a bordered card as a row of picture, texts and arrow. The texts take the width that the
 * other two leave. The shadow settings draw the shadow on iOS, while elevation does it on Android,
 * so both are kept.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    marginTop: share(6),
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
    shadowColor: color._000,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 3.7,
    elevation: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  picture: { width: share(18), height: share(18) },
  texts: { flex: 1, gap: share(1) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  text: { fontSize: share(3.5), color: color._6C767F },
});
