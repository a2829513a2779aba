import { StyleSheet } from 'react-native';

import { share, shareOfHeight } from '@/theme';

export const styles = StyleSheet.create({
  toTop: { bottom: shareOfHeight(16.5) },
  // Clear of the floating tab bar.
  privacy: { marginBottom: share(30) },
});
