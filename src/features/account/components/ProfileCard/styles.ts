import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    padding: share(4),
    borderRadius: share(4),
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
  },
  photo: { width: share(16), height: share(16), borderRadius: share(2) },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: theme.BORDER_COLOR,
  },
  person: { fontSize: share(9), color: theme.SUBTITLE_COLOR },
  texts: { flex: 1, gap: share(1) },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: theme.PRIMARY_TEXT_COLOR },
  role: { fontSize: share(3.5), color: theme.SUBTITLE_COLOR },
  pencil: { fontSize: share(9), color: theme.PRIMARY_COLOR },
});
