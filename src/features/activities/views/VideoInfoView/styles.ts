/*
 * Styles of the video screen, and two sets for its skip warning, one for portrait and one for
 * landscape.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `footer` grows to the room it has, which lets the automatic margin of `privacy` push it to the
 * bottom under short content.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  footer: { flexGrow: 1, gap: share(5), paddingTop: share(5) },
  button: { marginHorizontal: share(6), borderWidth: 1, borderRadius: share(25), borderColor: theme.PRIMARY_COLOR },
  buttonText: { fontFamily: SourceSansProSemiBold, color: theme.PRIMARY_COLOR },
  content: { marginHorizontal: share(6), fontSize: share(4), lineHeight: share(6), color: color._171717 },
  privacy: { marginTop: 'auto' },
});

/**
 * Spread into the dialog as props, so the keys must keep the dialog's prop names.
 */
export const warning = StyleSheet.create({
  iconStyle: { marginTop: share(2), color: color._ED8B00 },
  descriptionContainerStyle: { marginVertical: share(3) },
});

export const landscapeWarning = StyleSheet.create({
  mainContainerStyle: { minWidth: '45%', paddingVertical: share(2) },
  iconStyle: { color: color._ED8B00 },
  descriptionContainerStyle: { maxWidth: share(76), alignSelf: 'center' },
});
