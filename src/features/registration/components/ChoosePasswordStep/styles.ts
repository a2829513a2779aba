import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  // The form below keeps room for a heading of its own.
  heading: { marginBottom: -share(7), paddingHorizontal: share(6), paddingTop: share(7) },
  border: { marginLeft: 0, marginTop: share(4) },
});
