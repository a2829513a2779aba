/*
 * Styles for the plus button; card is laid over button when there is no title.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * flexShrink lets a long title wrap within the row.
 */
export const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: share(2), marginTop: share(3), paddingVertical: share(3) },
  card: { justifyContent: 'center', borderRadius: share(4), backgroundColor: color._Dull_Grey },
  title: { flexShrink: 1, fontFamily: SourceSansProSemiBold, fontSize: share(4.2), color: color._0073DA },
});
