/*
 * Holds the looks of the transfer form, including its error and disabled states.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The state styles wrong, wrongBox and disabled come after their base style in an array, so they
 * set only what differs and the sizes stay. The box has an automatic height with a minimum, which
 * lets a long store text wrap. Fields have no vertical margins because the form's gap already
 * spaces them.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  form: { padding: share(6), gap: share(5) },
  heading: { fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
  border: { marginLeft: 0 },
  title: { marginBottom: share(1.5), fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  field: { width: '100%', marginTop: 0, marginBottom: 0 },
  fixed: { padding: share(3), borderRadius: share(2), backgroundColor: color._Disabled_Textinput_Color },
  fixedText: { fontSize: share(4), color: color._5F666C },
  chosen: { flex: 1, fontSize: share(4), color: color._171717 },
  box: { height: 'auto', minHeight: share(13) },
  wrong: { color: color._DA291C },
  wrongBox: { borderWidth: 2, borderColor: color._DA291C },
  submit: { paddingVertical: share(4), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  submitText: { color: color._WHITE },
  disabled: { backgroundColor: color._E0E4E8 },
  disabledText: { color: color._Disable_Text },
});
