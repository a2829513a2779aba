/*
 * Holds the one text style that RegisterLink passes on twice.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({ text: { fontSize: share(4), lineHeight: share(5.5) } });
