/*
 * Styles for the text and button area of a card. The content grows to fill the free height and
 * spreads its two blocks apart, which puts the button at the bottom even under a short title. The
 * button's colours are defaults that RewardCard overrides for bonus and sold-out rewards.
 */
import { StyleSheet } from 'react-native';

import { color, font, SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: share(3), padding: share(4) },
  name: { fontSize: font.SECONDARY_TEXT, color: color._171717 },
  price: { marginTop: share(1), fontFamily: SourceSansProBold, fontSize: font.SECONDARY_TEXT, color: color._171717 },
  stock: { flexDirection: 'row', alignItems: 'center', gap: share(1.5), marginTop: share(1) },
  dotBox: { marginLeft: 0 },
  dot: { color: color._DA291C },
  stockText: { flexShrink: 1, fontSize: share(3), color: color._6C767F },
  button: {
    paddingHorizontal: share(2),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: 4,
  },
  buttonText: { fontSize: font.PRIMARY_TEXT, fontWeight: '600', color: theme.SECONDARY_COLOR },
});
