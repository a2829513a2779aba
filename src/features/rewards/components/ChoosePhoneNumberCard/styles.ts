/*
 * Lays out the card's texts, the edit link and the two beneficiary buttons.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * The delete button is as wide as it is high, 12.5, so its large radius makes it round. The edit
 * button has no width here, since the component sets it by the length of the title, and its text
 * may shrink to stay inside.
 */
export const styles = StyleSheet.create({
  heading: { fontFamily: SourceSansProSemiBold, fontSize: share(4) },
  number: { marginTop: share(4), fontSize: share(4) },
  link: { alignSelf: 'flex-start', marginTop: share(2) },
  buttons: { flexDirection: 'row', marginTop: share(5) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(1.5),
    height: share(12.5),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: color._0073da,
    backgroundColor: color._WHITE,
  },
  delete: { width: share(12.5), marginRight: share(5) },
  buttonText: { flexShrink: 1, fontFamily: SourceSansProSemiBold, fontSize: share(3.8), color: color._0073da },
});
