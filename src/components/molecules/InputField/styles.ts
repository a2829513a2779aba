/*
 * The looks of the text field, shared by InputField and the version bound to a form. The latter
 * takes `error` and `errorFrame` from here and passes them in as the caller's styles.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, font, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Several entries are meant to lie over another: `highlighted`, `readOnlyFrame` and `errorFrame`
 * over `frame`, `readOnlyText` over `text`, `success` and `error` over `message`. They hold just
 * what differs. `message` may shrink so that a long sub-title wraps beside its icon instead of
 * running out of the row.
 */
export const styles = StyleSheet.create({
  container: { width: '100%' },
  title: {
    marginBottom: share(1.5),
    fontFamily: SourceSansProSemiBold,
    fontSize: font.SECONDARY_TEXT,
    color: theme.SECONDARY_TXT_COLOR,
  },
  frame: {
    flexDirection: 'row',
    minHeight: share(11.5),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(2),
    borderColor: theme.INPUT_BORDER_COLOR,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  highlighted: { borderColor: color._0073DA },
  readOnlyFrame: { borderColor: theme.READONLY_INPUT_BORDER_COLOR },
  errorFrame: { borderWidth: share(0.5), borderColor: theme.INPUT_ERROR },
  leftIcon: { justifyContent: 'center', paddingLeft: share(3) },
  field: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  // As high as the frame, so that a tap anywhere in it finds the text.
  text: { flexGrow: 1, paddingHorizontal: share(3), paddingVertical: share(2) },
  readOnlyText: { backgroundColor: color._Disabled_Textinput_Color, fontFamily: DomineBold },
  rightIcon: { justifyContent: 'center', paddingHorizontal: share(3) },
  errorIcon: { color: theme.INPUT_ERROR },
  eye: { color: theme.Password_eye_icon_color },
  message: { flexShrink: 1, marginTop: share(1.5), fontSize: font.PRIMARY_TEXT, color: color._6C767F },
  error: { color: theme.INPUT_ERROR },
  subTitle: { flexDirection: 'row', alignItems: 'center' },
  subTitleIcon: { marginTop: share(1.5), marginRight: share(1), fontSize: share(5) },
  success: { color: color._success },
});
