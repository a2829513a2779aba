/*
 * Gives the text area its frame, its label and the look of what is typed.
 */
import { StyleSheet } from 'react-native';

import { font, SourceSansProBold, SourceSansProRegular, share, theme } from '@/theme';

/**
 * `wrong` has to follow `text` in the component's style list, since both set `color` and the later
 * one wins. The frame clips what would stick out over its rounded corners.
 */
export const styles = StyleSheet.create({
  container: { width: '100%' },
  label: { marginBottom: share(1.5), fontFamily: SourceSansProBold, fontSize: font.SECONDARY_TEXT },
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(2),
    borderColor: theme.PRIMARY_BORDER_COLOR,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  text: {
    minHeight: 100,
    paddingLeft: 10,
    paddingRight: 10,
    paddingVertical: share(2.5),
    fontFamily: SourceSansProRegular,
    fontSize: font.INPUT_TEXT,
    color: theme.PRIMARY_TEXT_COLOR_BLACK,
    // The caret shows the focus.
    outlineWidth: 0,
    // Chromium ignores the width of its own outline.
    outlineStyle: 'solid',
  },
  wrong: { color: 'red' },
});
