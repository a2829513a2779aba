/*
 * Styles of the section's heading block and of the space around the section.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProRegular, share, theme } from '@/theme';

/**
 * `headerBox` takes the free width of its row and so pushes the button to the far end. Header and
 * button have fixed font sizes, while the subtitle's goes through `share`.
 */
export const styles = StyleSheet.create({
  section: { marginVertical: share(2) },
  headingBlock: { justifyContent: 'center', marginHorizontal: share(6) },
  headingRow: { flexDirection: 'row', alignItems: 'center' },
  headerBox: { flex: 1, justifyContent: 'flex-end' },
  header: { fontFamily: SourceSansProBold, fontSize: 20, fontWeight: '600', color: color._Neutral_Black },
  seeAllBox: { justifyContent: 'flex-start' },
  seeAll: { fontFamily: SourceSansProBold, fontSize: 12, fontWeight: '600', color: theme.PRIMARY_COLOR },
  subTitle: { fontFamily: SourceSansProRegular, fontSize: share(4), color: color._6C767F },
  borderBox: { marginBottom: share(2) },
  border: { alignSelf: 'center', marginTop: share(5), marginLeft: 0 },
});
