/*
 * Margins of the empty view that stands in for the button.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  space: { marginVertical: share(6.5), marginHorizontal: share(1.5) },
});
