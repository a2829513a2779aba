/*
 * Sets the looks of the filter body, its chips and its sections.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * Shared, so that the strip of chips and the sections are divided by the same line.
 */
const line = { borderBottomWidth: 1, borderBottomColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR };

/**
 * The strip needs its own background, because it stays in place while the rows scroll beneath it.
 * `flexShrink` lets the body become lower than its `maxHeight` when the sheet has less room.
 */
export const styles = StyleSheet.create({
  body: { flexShrink: 1, maxHeight: shareOfHeight(60) },
  content: { paddingBottom: share(2) },
  strip: { ...line, paddingTop: share(3), paddingBottom: share(1), backgroundColor: theme.SECONDARY_COLOR },
  chip: { borderWidth: 1, borderColor: color._0073DA, backgroundColor: color._f2f8fd },
  chipText: { maxWidth: share(55), color: color._0073DA },
  section: { paddingLeft: share(6), paddingRight: share(6) },
  header: { alignItems: 'center', paddingVertical: share(3.5) },
  line,
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4.3), color: theme.PRIMARY_COLOR },
  lastRows: { marginBottom: share(6) },
});
