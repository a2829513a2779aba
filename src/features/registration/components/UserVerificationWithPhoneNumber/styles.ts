import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: share(2) },
  question: { fontSize: share(4), lineHeight: share(5.5) },
  offer: { fontFamily: SourceSansProSemiBold, color: color._0075bf },
  tryAgain: { backgroundColor: theme.PRIMARY_COLOR },
  tryAgainText: { color: theme.SECONDARY_COLOR },
  lock: { width: share(6), height: share(6) },
  // In the room that the field keeps for an error, so that nothing moves when it goes.
  hint: { position: 'absolute', bottom: 0, fontSize: share(3.5), lineHeight: share(5), color: color._6C767F },
});
