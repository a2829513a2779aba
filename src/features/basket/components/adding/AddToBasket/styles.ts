/*
 * Styles the row of the add button and its stepper, kept to the right edge. Stepper and button box
 * may shrink, so that both give way in a narrow card.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  stepper: { flexShrink: 1, alignItems: 'flex-end', rowGap: share(0.5) },
  label: { fontSize: share(3.2), textAlign: 'right', color: theme.SUBTITLE_COLOR },
  buttonBox: { width: 'auto', flexShrink: 1 },
  button: { paddingHorizontal: share(6), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  buttonText: { fontFamily: SourceSansProBold, color: theme.SECONDARY_COLOR },
});
