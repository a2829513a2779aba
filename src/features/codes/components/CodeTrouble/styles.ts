import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  // Their texts are too long for one row.
  buttons: { flexDirection: 'column' },
});
