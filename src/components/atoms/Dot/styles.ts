/*
 * The bullet's frame and glyph; `above` and `below` replace only the colour that `dot` sets.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginLeft: share(2) },
  dot: { fontSize: share(1.5), color: theme.PRIMARY_TEXT_COLOR },
  above: { color: color._success },
  below: { color: color._Tangerine_Orange },
});
