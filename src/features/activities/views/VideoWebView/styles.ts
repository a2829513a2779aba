/*
 * Styles of the video's web page.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share } from '@/theme';

/**
 * `screen` serves the safe area and the view inside it, so both fill their room.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  page: { gap: share(4), padding: share(6) },
  hidden: { opacity: 0 },
  title: { fontFamily: DomineRegular, fontSize: share(6), color: color._0073DA },
  border: { marginLeft: 0 },
  content: { fontSize: share(4), lineHeight: share(6), color: color._171717 },
});
