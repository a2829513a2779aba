/*
 * Draws the check glyph of Octicons; the caller's style comes after the shared one, so it can
 * change size or colour.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';

import { styles } from './styles';

/** The tick in the square. */
export function CheckMark({ style, testID }: { style?: StyleProp<TextStyle>; testID: string }) {
  return <Icon type={Icon.Types.Octicons} name="check" style={[styles.check, style]} testID={testID} />;
}
