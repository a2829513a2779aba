/*
 * Sets the page's padding and heading, and takes the left margin off the border.
 */
import { StyleSheet } from 'react-native';

import { DomineBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  content: { padding: share(6) },
  heading: { fontFamily: DomineBold, fontSize: share(5.5), textAlign: 'left', color: theme.PRIMARY_COLOR },
  border: { marginLeft: 0 },
});
