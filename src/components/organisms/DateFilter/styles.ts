/*
 * Holds the look of a wrapping row of bordered presets. The chosen entries only override colours,
 * so they must come after the base ones in a style array.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { backgroundColor: color._WHITE },
  presets: { flexDirection: 'row', flexWrap: 'wrap' },
  preset: { paddingVertical: share(1), borderWidth: 1, borderColor: color._C4CBD2, backgroundColor: color._WHITE },
  chosen: { borderColor: color._0073DA, backgroundColor: color._f2f8fd },
  text: { maxWidth: share(55), color: color._Disable_Text },
  chosenText: { color: color._0073da },
});
