import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  name: { paddingTop: 0, paddingHorizontal: share(6) },
  nameText: { fontSize: share(7) },
});
