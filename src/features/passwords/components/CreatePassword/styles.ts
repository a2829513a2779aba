import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  // In the flow of the form, where it can't cover the button.
  help: { position: 'relative', right: 0, bottom: 0, alignSelf: 'flex-end' },
});
