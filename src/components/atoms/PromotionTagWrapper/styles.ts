/*
 * Rounds the corners of the tag and colours its ground.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  tag: { borderRadius: share(2), backgroundColor: color._Primary_Yellow },
});
