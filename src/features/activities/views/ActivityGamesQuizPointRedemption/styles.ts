/*
 * Styles of the quiz screen, where `questions` pads the scrolled content and `footer` the buttons
 * below it.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * `answer` takes the width left beside its radio button, so long answers wrap.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  questions: { gap: share(8), padding: share(6) },
  question: { gap: share(3) },
  questionText: { fontFamily: DomineBold, fontSize: share(4.75), lineHeight: share(7), color: color._171717 },
  answer: { flex: 1, marginLeft: share(2) },
  footer: { gap: share(2), paddingHorizontal: share(6), paddingVertical: share(3) },
  quit: { color: theme.PRIMARY_COLOR, textDecorationLine: 'underline' },
});
