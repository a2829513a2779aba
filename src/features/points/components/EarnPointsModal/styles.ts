/*
 * Styles the link and a panel that sits at the bottom of the blurred ground.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

/**
 * The panel grows with its steps up to 88% of the height, and the rest scrolls. Its bottom padding
 * is missing here because the component computes it from the inset.
 */
export const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: 0, marginBottom: share(1) },
  ground: { flex: 1, justifyContent: 'flex-end' },
  panel: {
    maxHeight: '88%',
    paddingTop: share(3),
    paddingHorizontal: share(6),
    borderTopLeftRadius: share(4),
    borderTopRightRadius: share(4),
    backgroundColor: color._WHITE,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: share(2) },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), color: color._0073DA },
  border: { marginLeft: 0 },
  count: { fontSize: share(4.5), color: color._171717 },
  step: { color: color._171717 },
});
