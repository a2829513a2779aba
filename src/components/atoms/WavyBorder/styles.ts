/*
 * Gives the image its full width, a low height and margins.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  image: { width: '100%', height: share(2.5), marginTop: share(2), marginLeft: share(6) },
});
