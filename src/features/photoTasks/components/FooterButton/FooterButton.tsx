/*
 * Wraps the shared Button as a full-width pill with a padded row around it. The look is built from
 * style arrays in which a later entry wins: the primary colour first, then white for `isLight`,
 * then grey for `disabled`, so a light button that is disabled comes out grey.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { color, SourceSansProSemiBold, share, theme } from '@/theme';

interface FooterButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  /** White, to stand out from a gradient. */
  isLight?: boolean;
  testID: string;
}

/** The button at the lower end of a photo challenge's screens. */
export function FooterButton({ isLight, onPress, ...button }: FooterButtonProps) {
  // `onPress` is called without arguments, so a handler never receives the press event as an
  // unexpected parameter.
  return (
    <Button
      {...button}
      onPress={() => onPress()}
      mainContainer={styles.footer}
      style={[styles.pill, isLight && styles.white, button.disabled && styles.grey]}
      textStyle={[styles.text, isLight && styles.blueText, button.disabled && styles.greyText]}
    />
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: share(6), paddingVertical: share(4) },
  pill: { width: '100%', minHeight: share(12), borderRadius: share(10), backgroundColor: theme.PRIMARY_COLOR },
  white: { backgroundColor: color._WHITE },
  grey: { backgroundColor: color._E0E4E8 },
  text: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._WHITE },
  blueText: { color: theme.PRIMARY_COLOR },
  greyText: { color: color._6C767F },
});
