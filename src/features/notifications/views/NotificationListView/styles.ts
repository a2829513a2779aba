/*
 * Holds the sizes and colours of the notification list screen and of the picture in its empty
 * message.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

/**
 * `border` sets the left margin to 0 because `borderBox` already insets the line by its own
 * horizontal padding.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  borderBox: { paddingHorizontal: share(4), paddingTop: share(3) },
  border: { marginLeft: 0 },
  picture: { width: share(50), height: share(50), marginTop: share(15) },
});
