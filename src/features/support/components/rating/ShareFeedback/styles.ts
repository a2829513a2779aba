/*
 * Styles for the feedback form, where the container's gap spaces the parts and the picture is a
 * centred square.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  close: { color: color._171717 },
  container: { justifyContent: 'flex-start', marginTop: 0, gap: share(3) },
  title: { fontSize: share(7), color: color._171717 },
  text: { fontSize: share(4), textAlign: 'center', color: color._171717 },
  picture: { alignSelf: 'center', width: share(37.3), height: share(37.3) },
});
