/*
 * Styles shared by both category selection views; the title and card entries serve the beverages
 * and snacks view, as `RouteTypeCard` gets no style from here.
 */
import { StyleSheet } from 'react-native';

import { color, DomineSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._Dull_Grey },
  // Clear of the floating tab bar.
  content: { paddingBottom: share(30) },
  title: {
    marginHorizontal: share(6),
    marginTop: share(6),
    fontFamily: DomineSemiBold,
    fontSize: share(5),
    color: color._Neutral_Black,
  },
  card: { marginHorizontal: share(6), marginTop: share(5) },
});
