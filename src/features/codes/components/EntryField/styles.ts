import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  error: { color: theme.INPUT_ERROR },
  errorFrame: { borderWidth: share(0.5), borderColor: theme.INPUT_ERROR },
});
