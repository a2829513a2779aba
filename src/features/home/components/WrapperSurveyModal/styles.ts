/*
 * Styles the survey popup. Both buttons take their shape from button and buttonText, and the
 * component adds one pair of colours on top: submit or disabled by whether an answer is chosen,
 * and close for the other.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The border is part of the shared button style, so a change from disabled to submit alters the
 * colours and not the size.
 */
export const styles = StyleSheet.create({
  body: { paddingBottom: 0 },
  content: { paddingHorizontal: share(6), gap: share(3) },
  question: { fontSize: share(5.5), lineHeight: share(7.5), textAlign: 'center' },
  options: { gap: share(3), marginVertical: share(3) },
  optionTexts: { marginLeft: share(2) },
  option: { fontSize: share(4.2), lineHeight: share(5.6) },
  button: { borderWidth: 1, borderRadius: share(25), paddingVertical: share(3) },
  buttonText: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), fontWeight: '600' },
  submit: { borderColor: theme.PRIMARY_COLOR, backgroundColor: theme.PRIMARY_COLOR },
  submitText: { color: color._WHITE },
  disabled: { borderColor: color._Disable_Buttons, backgroundColor: color._Disable_Buttons },
  disabledText: { color: color._Disable_Text },
  close: { borderColor: theme.PRIMARY_COLOR },
  closeText: { color: theme.PRIMARY_COLOR },
});
