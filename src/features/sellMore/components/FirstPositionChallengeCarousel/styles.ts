/*
 * Styles of the step carousel and its cards. A card that is stretched keeps its picture at the
 * lower end, whatever the length of its texts. The number is positioned absolutely, so it lies on
 * the star instead of beside it. The margins of first and last, 6 against the usual 3, take effect
 * because they follow card in the style array.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  section: { gap: share(5), marginTop: share(5), marginBottom: share(10), backgroundColor: color._f2f8fd },
  dots: { marginVertical: share(6) },
  inactiveDot: { backgroundColor: color._C4CBD2 },
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: share(3),
    marginHorizontal: share(3),
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  first: { marginLeft: share(6) },
  last: { marginRight: share(6) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: share(3) },
  badge: { alignItems: 'center', justifyContent: 'center' },
  star: { fontSize: share(12), color: color._Modal_Gradient_Finish },
  number: { position: 'absolute', fontFamily: SourceSansProBold, fontSize: share(5), color: color._WHITE },
  texts: { flex: 1, gap: share(1) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4.2), color: color._Neutral_Black },
  picture: { height: share(47) },
});
