/*
 * Shapes one pill button and its label, with a small gap above to part it from the text.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  button: {
    marginTop: share(2),
    paddingVertical: share(3),
    borderRadius: share(25),
    backgroundColor: theme.SECONDARY_BUTTON_COLOR,
  },
  buttonText: { fontFamily: SourceSansProSemiBold, fontWeight: '600', color: color._WHITE },
});
