/*
 * Lays out a card with rounded upper corners and a thick bottom edge in the same colour as the
 * stop mark.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `titleBox` takes the width that the two icons leave, so a long title wraps between them, and
 * `flex-start` keeps both icons level with its first line.
 */
export const styles = StyleSheet.create({
  card: {
    width: share(90),
    padding: share(4),
    rowGap: share(3),
    borderTopLeftRadius: share(3),
    borderTopRightRadius: share(3),
    borderBottomWidth: share(3),
    borderBottomColor: color._DA291C,
    backgroundColor: color._FFDEDC,
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', columnGap: share(3) },
  stop: { fontSize: share(6), color: color._DA291C },
  titleBox: { flex: 1 },
  title: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4),
    lineHeight: share(6),
    textAlign: 'justify',
    color: color._171717,
  },
  close: { fontSize: share(6), color: color._171717 },
  description: { fontSize: share(4), color: color._171717 },
  button: { borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  buttonText: { color: theme.SECONDARY_COLOR },
});
