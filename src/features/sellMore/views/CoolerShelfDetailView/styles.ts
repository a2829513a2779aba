/*
 * Styles what is particular to the shelf page; the rest comes from onGradient.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * The button has a white outline and white text, to stand out on the gradient.
 */
export const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    marginTop: share(2),
    paddingHorizontal: share(8),
    borderWidth: 1,
    borderRadius: share(10),
    borderColor: color._WHITE,
  },
  buttonText: { color: color._WHITE },
  description: { margin: share(6) },
  picture: { alignSelf: 'center', width: share(54), height: share(50), marginBottom: share(10) },
});
