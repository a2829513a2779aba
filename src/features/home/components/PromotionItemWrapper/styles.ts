import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  /** As high as the cards that follow. */
  loader: { minHeight: share(137) },
});
