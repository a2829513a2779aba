/*
 * Overrides the floating button's absolute corner; a bottom of 0 also avoids the inset lift.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({ help: { position: 'relative', right: 0, bottom: 0, alignSelf: 'flex-end' } });
