/*
 * Serves both category cards. The frame and the content column are shared, the tall picture and
 * the button belong to the default card, and the remaining styles to the route-type card.
 */
import { StyleSheet } from 'react-native';

import {
  color,
  commonFormStyles,
  DomineSemiBold,
  SourceSansProBold,
  SourceSansProSemiBold,
  share,
  theme,
} from '@/theme';

/**
 * The frame clips its content, so the picture follows the rounded corners. In routeCard the spread
 * comes last, so where commonFormStyles sets the same keys it wins over the margins. The chip may
 * shrink and wrap, which leaves room for the circle beside a long date. The circle's automatic
 * left margin pushes it to the right end of the row, even when there is no chip.
 */
export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  content: { flex: 1, justifyContent: 'center', gap: share(3), paddingHorizontal: share(3) },

  tallPicture: { width: share(30.5), height: share(25) },
  button: { width: '100%', height: share(12), borderRadius: share(6), backgroundColor: theme.SECONDARY_BUTTON_COLOR },
  buttonText: { fontFamily: SourceSansProSemiBold, fontSize: share(4.3), color: color._WHITE },

  routeCard: { marginHorizontal: share(6), marginTop: share(4), ...commonFormStyles.cardStyle(2) },
  squarePicture: { width: share(27.5), height: share(27.5) },
  title: { fontFamily: DomineSemiBold, fontSize: share(4.5), textAlign: 'left', color: color._Neutral_Black },
  row: { flexDirection: 'row', alignItems: 'center', gap: share(1.5) },
  chip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    paddingHorizontal: share(2),
    paddingVertical: share(1),
    borderRadius: share(3),
    backgroundColor: color._FFF2D9,
  },
  chipText: { fontSize: share(3), color: color._Neutral_Black },
  date: { fontFamily: SourceSansProBold },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: share(9),
    height: share(9),
    marginLeft: 'auto',
    borderRadius: share(4.5),
    backgroundColor: color._0073DA,
  },
  basket: { fontSize: share(4.5), color: color._WHITE },
});
