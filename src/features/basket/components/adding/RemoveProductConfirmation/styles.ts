/*
 * Look of the removal question. Of the box's 96 units, margins and padding take 20, and two
 * buttons of 33 leave 10 between them.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * `filled` changes just the background, so it must come after `outlined`, which gives the border
 * and the rounding.
 */
export const styles = StyleSheet.create({
  box: { width: share(96) },
  card: { marginHorizontal: share(4), padding: share(6), borderRadius: share(4), backgroundColor: color._WHITE },
  picture: { alignSelf: 'center', width: share(25), height: share(35) },
  question: { marginVertical: share(4), fontSize: share(4.5), textAlign: 'center', color: color._171717 },
  product: { fontFamily: SourceSansProSemiBold },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  buttonBox: { width: share(33) },
  outlined: { borderWidth: 1, borderRadius: share(25), borderColor: color._0073DA },
  outlinedText: { color: color._0073DA },
  filled: { backgroundColor: color._0073DA },
  filledText: { color: color._WHITE },
});
