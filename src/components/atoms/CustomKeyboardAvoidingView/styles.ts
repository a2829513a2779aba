import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  // Bounded by the screen, or a form that is longer could not scroll.
  fill: { flex: 1 },
});
