import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    paddingHorizontal: share(2),
    paddingVertical: share(0.5),
    marginRight: share(2),
    marginBottom: share(2),
    borderRadius: share(6),
    backgroundColor: color._E0E4E8,
  },
  // The gap stands for the blank at the end of a title, which a browser drops.
  texts: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: share(0.8) },
  text: {
    flexShrink: 1,
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3.5),
    lineHeight: share(6),
    textAlign: 'left',
    color: color._6C767F,
  },
  closeIcon: { paddingLeft: share(1), alignItems: 'center', justifyContent: 'center' },
  close: { fontSize: share(4), color: color._0073DA },
});
