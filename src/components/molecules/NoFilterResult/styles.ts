/*
 * Centres the message in a padded box and sets its font, with sizes taken through share.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: share(6), paddingVertical: share(15) },
  text: { fontFamily: DomineRegular, fontSize: share(6), textAlign: 'center', color: color._BLACK },
});
