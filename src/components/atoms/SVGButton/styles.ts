/*
 * Lets a long title give way to the drawing beside it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  title: { flexShrink: 1 },
});
