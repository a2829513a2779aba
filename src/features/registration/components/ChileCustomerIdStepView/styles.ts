/*
 * Centres the help picture in a box twice as wide as high.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: share(100), height: share(50) } });
