import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  banner: { marginHorizontal: share(6), marginTop: share(4), marginBottom: share(10) },
  icon: { width: share(12), height: share(12) },
});
