/*
 * Places the scroll-to-top button when no accept button is shown.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  lowScrollToTop: { bottom: share(8) },
});
