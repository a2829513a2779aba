/*
 * Gives the full-screen message its look. Styles for ordinary components are in the sheet, while
 * the records for markup and for the frame are plain objects that get spread. All of them are
 * defaults, over which the components lay the owner's own styles.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The base of both messages in either form, so a change here reaches plain text and markup
 * together.
 */
const message = {
  fontFamily: SourceSansProRegular,
  fontSize: share(4),
  textAlign: 'center',
  color: color._WHITE,
} as const;

/** The popup's own look of the frame round the message. */
export const frame = {
  contentContainerStyle: { flexGrow: 1 },
  closeIconContainerStyle: { marginHorizontal: share(1) },
  iconStyle: { fontSize: share(7) },
} as const;

/** Plain records for the markup. */
export const richText = { ...message, lineHeight: share(4.5) };
/**
 * This is the same object as message, not a copy, so it should be spread into a new record and
 * never altered in place.
 */
export const secondRichText = message;

/**
 * The image can shrink when the body runs short of height, and aspectRatio keeps it square
 * meanwhile. The entry arrowButtonText colours both the title and the arrow of the main button's
 * arrow variant.
 */
export const styles = StyleSheet.create({
  title: { fontFamily: DomineRegular, fontSize: share(7), lineHeight: share(8.5), textAlign: 'center' },
  image: {
    width: share(60),
    aspectRatio: 1,
    flexShrink: 1,
    alignSelf: 'center',
    marginTop: share(12),
    marginBottom: share(2.5),
  },
  message,
  footer: { alignSelf: 'stretch' },
  confirm: {
    minHeight: share(14),
    justifyContent: 'center',
    borderRadius: share(25),
    backgroundColor: color._WHITE,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.3,
    shadowRadius: share(1),
    elevation: 4,
  },
  confirmText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    fontWeight: '600',
    color: theme.PRIMARY_COLOR,
  },
  fullWidth: { alignSelf: 'stretch' },
  arrowButton: { backgroundColor: color._WHITE },
  arrowButtonText: { color: color._0073DA },
  second: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: share(2) },
  secondText: { fontFamily: SourceSansProSemiBold, fontSize: share(4), fontWeight: '600', color: color._WHITE },
  leftIconHolder: { marginRight: share(2) },
  leftIcon: { fontSize: share(6), color: color._WHITE },
  helpline: { alignSelf: 'stretch', marginTop: share(2) },
  helplineCard: { marginHorizontal: share(1) },
  helplineText: { color: color._0073DA },
});
