/*
 * Styles of the section heading; the container alone sets the margins at the sides.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginHorizontal: share(6) },
  title: { fontFamily: DomineRegular, fontSize: share(6), fontWeight: '400' },
  border: { marginLeft: 0 },
});
