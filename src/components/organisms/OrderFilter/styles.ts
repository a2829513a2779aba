import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: share(6), paddingTop: share(3) },
  flush: { paddingHorizontal: 0, marginHorizontal: 0 },
});
