import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  panel: { paddingBottom: share(6) },
  border: { width: share(88), marginTop: 0 },
});
