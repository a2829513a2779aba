/*
 * Gives the field a minimum height; taller content can still stretch it.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({ field: { minHeight: share(26) } });
