import { StyleSheet } from 'react-native';

import { font, SourceSansProRegular, theme } from '@/theme';

export const styles = StyleSheet.create({
  text: {
    padding: 0,
    fontFamily: SourceSansProRegular,
    fontSize: font.INPUT_TEXT,
    color: theme.INPUT_TEXT_COLOR,
    // The frame round the field shows the focus.
    outlineWidth: 0,
    // Chromium ignores the width of its own outline.
    outlineStyle: 'solid',
  },
  error: { color: theme.INPUT_ERROR },
  disabled: { color: theme.SUBTITLE_COLOR },
  clickable: { pointerEvents: 'none' },
});
