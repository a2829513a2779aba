/*
 * Styles the label as a pale bar with a dashed, rounded outline, and sets the height of the gap
 * that takes its place where it is removed.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  spacer: { height: share(8) },
  bar: {
    marginTop: share(4),
    marginHorizontal: share(6),
    paddingVertical: share(1.5),
    paddingHorizontal: share(4),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: share(25),
    borderColor: color._99C7F0,
    backgroundColor: color._F2F8FD,
  },
  text: { fontFamily: SourceSansProBold, fontSize: share(4), textAlign: 'center', color: color._171717 },
});
