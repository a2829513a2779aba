/*
 * Sizes the popup's picture and centres its wider button.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  picture: { width: share(67) },
  button: { alignSelf: 'center', width: share(90) },
});
