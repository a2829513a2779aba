import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

// The gaps are small, so that the steps are in sight without scrolling.
export const styles = StyleSheet.create({
  container: { marginVertical: 0 },
  thanks: { fontSize: 16, textAlign: 'center', color: color._WHITE },
  firstChosen: { marginTop: share(2), paddingHorizontal: share(4), textAlign: 'center', color: color._WHITE },
  centred: { alignItems: 'center' },
  picture: { width: share(80), height: share(80) },
  notice: {
    flexDirection: 'row',
    alignSelf: 'center',
    columnGap: share(3),
    width: share(90),
    marginBottom: share(4),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: theme.INPUT_ERROR,
    backgroundColor: color._FCEBEA,
  },
  stop: { fontSize: share(5.5), color: theme.INPUT_ERROR },
  noticeTexts: { flex: 1, rowGap: share(1.5) },
  strong: { fontFamily: SourceSansProSemiBold },
  link: { color: theme.PRIMARY_COLOR },
  border: { marginLeft: 0, marginTop: 0, marginBottom: share(1) },
  step: { paddingTop: share(1), paddingBottom: share(1) },
  button: {
    height: 54,
    justifyContent: 'center',
    marginHorizontal: share(6),
    marginVertical: share(3),
    borderRadius: share(25),
    backgroundColor: color._WHITE,
  },
  buttonText: { fontFamily: SourceSansProSemiBold, fontSize: 18, color: theme.PRIMARY_COLOR },
});
