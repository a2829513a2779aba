/*
 * Aligns the warning to the start and gives it a tinted background.
 */
import { StyleSheet } from 'react-native';

import { color } from '@/theme';

export const styles = StyleSheet.create({ warning: { justifyContent: 'flex-start', backgroundColor: color._FAD7D4 } });
