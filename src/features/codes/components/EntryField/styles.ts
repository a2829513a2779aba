import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  // With room for one line of an error: nothing below moves away under the tap that makes the field lose its focus.
  field: { minHeight: share(26) },
  error: { color: theme.INPUT_ERROR },
  errorFrame: { borderWidth: share(0.5), borderColor: theme.INPUT_ERROR },
});
