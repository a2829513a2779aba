/*
 * Static layout that stacks an absolutely placed rim and knob around the disc.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  rim: { position: 'absolute' },
  knob: { position: 'absolute', justifyContent: 'flex-end' },
  knobPicture: { top: 8 },
});
