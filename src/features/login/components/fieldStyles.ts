import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const fieldStyles = StyleSheet.create({
  // With room for one line of an error: nothing below moves away under the tap that makes the field lose its focus.
  field: { minHeight: share(26) },
});
