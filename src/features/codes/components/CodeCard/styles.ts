import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  // Above the keyboard the card gets shorter, and all of it scrolls: on a small phone a button that stays would leave no
  // room for the field.
  card: { paddingBottom: share(4) },
  body: { paddingBottom: 0 },
  scroll: { paddingHorizontal: share(6) },
  heading: { marginBottom: share(3), fontSize: share(6), lineHeight: share(8), textAlign: 'center' },
  field: { marginTop: share(5) },
  notes: { gap: share(2), marginTop: share(1), marginBottom: share(4) },
  notice: { flexGrow: 1, fontSize: share(3.5) },
  warning: { backgroundColor: color._FFF2D9 },
  submit: { paddingVertical: share(3.5), borderRadius: share(25), backgroundColor: color._0073DA },
  submitText: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), fontWeight: '600', color: color._WHITE },
  disabled: { backgroundColor: color._Disable_Buttons },
  disabledText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    fontWeight: '600',
    color: color._Disable_Text,
  },
  helpline: { marginHorizontal: 0, marginTop: share(4), marginBottom: 0 },
});

/** Plain records by tag: the HTML renderer reads no style sheets. */
export const markup = {
  div: { textAlign: 'center' },
  span: { fontFamily: SourceSansProRegular, fontSize: share(4), lineHeight: share(5.5), color: color._171717 },
  b: { fontFamily: SourceSansProBold, fontWeight: '700', letterSpacing: -0.3 },
} as const;
