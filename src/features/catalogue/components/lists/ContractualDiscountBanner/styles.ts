import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  // It ends a list, and its link must come clear of the floating tab bar.
  banner: { marginHorizontal: share(6), marginTop: share(4), marginBottom: share(33) },
  icon: { width: share(12), height: share(12) },
});
