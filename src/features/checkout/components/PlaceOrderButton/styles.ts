/*
 * Places the order button either in the flow of the page or in a bar fixed to the bottom.
 */
import { StyleSheet } from 'react-native';

import { barHeight, SourceSansProSemiBold, share } from '@/theme';

/**
 * The bar's bottom padding adds barHeight, which lifts the button clear of the tabs.
 */
export const styles = StyleSheet.create({
  inline: { marginTop: share(5), marginHorizontal: share(6) },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: share(3),
    paddingHorizontal: share(6),
    paddingBottom: barHeight + share(4),
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  button: { paddingHorizontal: share(6) },
  texts: { justifyContent: 'space-between' },
  amount: { fontFamily: SourceSansProSemiBold },
});
