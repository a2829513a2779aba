/*
 * Styles for both directions of the step indicator and for the texts beside it. In a row the steps
 * share the width equally, so the half lines of neighbours meet at the edge between them. In a
 * column each track stretches to the height of its label, so a longer description also makes the
 * line longer.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  horizontalStep: { flex: 1, alignItems: 'center' },
  horizontalTrack: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  verticalStep: { flexDirection: 'row' },
  verticalTrack: { alignItems: 'center' },
  verticalLabel: { flex: 1, justifyContent: 'center', marginLeft: share(4) },
  // The two halves of a line overlap, or a seam shows between them.
  line: { flex: 1, marginRight: -1, marginBottom: -1 },
  circle: { alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: share(3.5), color: color._Modal_Gradient_Finish },
  content: { paddingRight: share(6) },
  spaceAbove: { paddingTop: share(6) },
  spaceBelow: { paddingBottom: share(8) },
  title: { fontFamily: SourceSansProBold, fontSize: share(4.5), fontWeight: '600', color: color._fff },
  description: { fontFamily: SourceSansProRegular, fontSize: share(3.5), fontWeight: '400', color: color._fff },
});
