/*
 * Dresses the arrow button in white, with title and arrow in the primary colour, and calls onPress
 * without arguments, so that a handler with an optional parameter does not receive the press event
 * in it.
 */
import { StyleSheet } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { color, theme } from '@/theme';

/** The button that leads on, white to stand out from the gradient. */
export function LightButton({ title, onPress, testID }: { title: string; onPress: () => void; testID: string }) {
  return (
    <ButtonRightArrow
      title={title}
      titleNumberOfLines={0}
      onPress={() => onPress()}
      hideShadow
      style={styles.body}
      titleStyle={styles.text}
      arrowRightStyle={styles.text}
      testID={testID}
      touchableOpacityTestID={testID}
    />
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: color._WHITE },
  text: { color: theme.PRIMARY_COLOR },
});
