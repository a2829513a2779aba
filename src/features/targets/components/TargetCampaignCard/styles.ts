/*
 * Colours that a joined single-amount campaign hands to coloursOf, and the type of its title.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const joinedColours = {
  backgroundColor: color._Modal_Gradient_Finish,
  textColor: color._WHITE,
  buttonBackgroundColor: color._WHITE,
  buttonTextColor: color._0073DA,
};

export const styles = StyleSheet.create({
  title: { fontSize: share(5), letterSpacing: -1 },
});
