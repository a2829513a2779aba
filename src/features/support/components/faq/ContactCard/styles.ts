/*
 * Styles shared by both contact cards, so a change here shows in each.
 */
import { StyleSheet } from 'react-native';

import { color, DomineSemiBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Texts and picture take 70% and 30%, which fills the row, so the space between them comes from
 * the padding inside `texts` and not from a gap. The pill's radius is larger than half its height,
 * which rounds its ends fully.
 */
export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: share(90),
    marginVertical: share(4),
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  narrow: { width: share(82) },
  shadow: {
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.14,
    shadowRadius: share(3),
  },
  texts: { width: '70%', alignItems: 'flex-start', gap: share(4), paddingRight: share(2) },
  message: { fontFamily: DomineSemiBold, fontSize: share(4), color: color._171717 },
  pillBox: { width: 'auto', maxWidth: '100%' },
  pill: {
    paddingVertical: share(2.5),
    paddingHorizontal: share(5),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  pillText: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._WHITE },
  picture: { width: '30%', height: share(24) },
});
