/*
 * Sets the margins around the column of information cards.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  cards: { marginHorizontal: share(6), marginVertical: share(5) },
});
