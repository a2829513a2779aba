/*
 * Stretches the blur over its whole parent without taking room from the children.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  blur: StyleSheet.absoluteFill,
});
