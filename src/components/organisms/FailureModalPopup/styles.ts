/*
 * Styles the failure popup, with sizes that scale through `share`. The container spreads header,
 * body and footer over the height it has, and the footer stretches to the full width.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The button's radius of 25 is more than half its minimum height of 14, so its ends are fully
 * round, and stay so up to a height of 50. The height is a minimum, which lets large text make the
 * button grow. `elevation` draws the shadow on Android, where the offset, opacity and radius
 * beside it serve iOS.
 */
export const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  close: { marginRight: share(6) },
  closeIcon: { color: color._171717 },
  container: { justifyContent: 'space-between' },
  title: {
    fontFamily: DomineRegular,
    fontSize: share(7),
    lineHeight: share(8.5),
    textAlign: 'center',
    color: color._0073DA,
  },
  image: { width: share(60), height: share(60), alignSelf: 'center' },
  message: {
    marginVertical: share(2),
    fontFamily: SourceSansProRegular,
    fontSize: share(4),
    lineHeight: share(6),
    textAlign: 'center',
    color: theme.SECONDARY_TXT_COLOR,
  },
  footer: { alignSelf: 'stretch' },
  tryAgain: {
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
  tryAgainText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    fontWeight: '600',
    color: theme.PRIMARY_COLOR,
  },
  cancel: { marginTop: share(4), marginBottom: share(1.5) },
  cancelText: { fontSize: share(4.5) },
  helpline: { width: share(90), marginTop: share(2), marginHorizontal: 0 },
});
