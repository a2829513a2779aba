/*
 * Removes the heading's own margins, leaving the spacing to its container.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({ heading: { marginLeft: 0, marginVertical: 0 } });
