/*
 * Holds the looks of the two deletion dialogs and of the HTML in the farewell.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share, theme } from '@/theme';

/** Plain records for the markup. */
export const message = {
  fontFamily: SourceSansProRegular,
  fontSize: share(4.5),
  lineHeight: share(6),
  textAlign: 'center',
  color: color._WHITE,
} as const;
/**
 * The keys are the HTML tags that the entries apply to.
 */
export const messageTags = {
  p: { marginVertical: share(1) },
  a: { color: color._WHITE, textDecorationLine: 'underline', textDecorationColor: color._WHITE },
} as const;

/**
 * `column-reverse` puts the last button on top. `confirm` clears both `shadowOpacity` and
 * `elevation`, since iOS draws its shadow from the first and Android from the second.
 */
export const styles = StyleSheet.create({
  red: { color: theme.INPUT_ERROR },
  description: { marginTop: share(2) },
  descriptionText: { fontSize: share(4.2), lineHeight: share(5.8) },
  buttons: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: share(3) },
  confirm: { borderColor: theme.INPUT_ERROR, backgroundColor: color._WHITE, shadowOpacity: 0, elevation: 0 },
  picture: { width: share(40), marginTop: share(4) },
});
