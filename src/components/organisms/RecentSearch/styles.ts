import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  list: { paddingHorizontal: share(6) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(4),
    paddingVertical: share(4),
  },
  titleBox: { flex: 1, alignItems: 'flex-start' },
  title: {
    fontFamily: DomineBold,
    fontSize: share(4.5),
    letterSpacing: 0,
    textAlign: 'left',
    color: color._Neutral_Black,
  },
  clear: { fontFamily: SourceSansProSemiBold, letterSpacing: 0 },
  row: {
    paddingVertical: share(3.5),
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
  },
  term: { fontWeight: '400', textAlign: 'left', color: color._Neutral_Black },
});
