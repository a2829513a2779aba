import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  // It reaches up behind the header's round corners.
  panel: {
    zIndex: -1,
    marginTop: -share(4),
    paddingTop: share(8),
    paddingBottom: share(4),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._E5F1FB,
  },
  clubPanel: { marginTop: -share(8), paddingTop: share(11) },
  body: { flex: 1 },
  // Leaves room for the button below the store picker and the filter.
  picture: { height: share(44), marginTop: share(8), marginBottom: share(6) },
  footer: { height: share(16), justifyContent: 'center' },
});
