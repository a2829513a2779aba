/*
 * Styles the popup and the cart drawing at its top. The two HTML texts take plain style objects
 * from here, and the other elements use the style sheet.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, noInternetModalStyles, SourceSansProBold, share, theme } from '@/theme';

/**
 * Without "as const" the alignment would widen to string, which the type of a text style does not
 * accept.
 */
export const messageText = {
  fontSize: share(4.2),
  lineHeight: share(6),
  textAlign: 'center',
  color: noInternetModalStyles.MESSAGE_TXT_COLOR,
} as const;

/**
 * Built from messageText, so a change of its size or colour reaches the description too.
 */
export const descriptionText = { ...messageText, fontFamily: SourceSansProBold };

/**
 * The plate's radius of 11 is half its side of 22, which makes it a circle. The badge is round at
 * its minimum width of 7 and stretches into a pill for a longer text such as "999+".
 */
export const styles = StyleSheet.create({
  content: { paddingHorizontal: share(6), rowGap: share(3) },
  warning: { alignSelf: 'center', fontSize: share(16), color: color._ED8B00 },
  plate: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: share(22),
    height: share(22),
    borderRadius: share(11),
    backgroundColor: noInternetModalStyles.MODAL_BG_COLOR,
  },
  cart: { fontSize: share(10), color: color._DA291C },
  badgePlace: { top: 0, left: 0, right: 'auto' },
  badge: { minWidth: share(7), height: share(7), borderRadius: share(3.5), paddingHorizontal: share(1.5) },
  badgeText: { fontSize: share(3.8), lineHeight: share(5) },
  header: { fontFamily: DomineBold, fontSize: share(5.5), textAlign: 'center', color: theme.PRIMARY_COLOR },
  buttons: { marginTop: share(3), rowGap: share(3) },
  button: {
    paddingVertical: share(3),
    paddingHorizontal: share(4),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: theme.SECONDARY_BUTTON_COLOR,
  },
  action: { backgroundColor: theme.SECONDARY_BUTTON_COLOR },
  actionText: { fontFamily: SourceSansProBold, color: theme.SECONDARY_COLOR },
  cancelText: { fontFamily: SourceSansProBold, color: theme.PRIMARY_COLOR },
});
