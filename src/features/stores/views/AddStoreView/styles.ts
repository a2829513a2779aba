/*
 * Styles for the form that adds a store.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share } from '@/theme';

/**
 * The content grows to at least the height of the screen, and the help area takes what is left
 * over, so its card sits at the bottom even when the form is short.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  title: { fontFamily: DomineRegular },
  content: { flexGrow: 1, padding: share(6) },
  heading: { marginBottom: share(6), fontFamily: DomineRegular, textAlign: 'left' },
  next: { marginTop: share(3) },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: share(6) },
  helpline: { marginHorizontal: 0 },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
