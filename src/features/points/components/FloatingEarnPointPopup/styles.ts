/*
 * Styles the club popup from its header down to the wavy border; the shortcuts bring their own
 * styles.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

/**
 * FloatingBag applies panel after its own style, so only the background changes and its padding,
 * corners and height limit stay. figure likewise enlarges the badge's number from share(4.2) to
 * share(6) and keeps its font and colour.
 */
export const styles = StyleSheet.create({
  panel: { backgroundColor: color._SKY_BLUE },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  logo: { width: share(50), height: share(18) },
  text: { marginTop: share(3), fontSize: share(4), color: color._171717 },
  link: { textDecorationLine: 'underline', color: theme.PRIMARY_COLOR },
  points: { flexDirection: 'row', alignItems: 'center', gap: share(4), marginVertical: share(4) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: share(2),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  picture: { width: share(10), height: share(10) },
  figure: { fontSize: share(6) },
  explanation: { flex: 3 },
  heading: { fontFamily: SourceSansProBold, fontSize: share(4), color: color._171717 },
  small: { fontSize: share(3.5), color: color._171717 },
  border: { marginLeft: 0 },
});
