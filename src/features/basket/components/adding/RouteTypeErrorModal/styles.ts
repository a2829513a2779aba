/*
 * Look of the route type error. The disc's radius of 8.25 is half its side of 16.5, so change them
 * together to keep it round.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  icon: { fontSize: share(9), color: color._DA291C },
  disc: { width: share(16.5), height: share(16.5), borderRadius: share(8.25), backgroundColor: color._FCEBEA },
  close: { fontSize: share(7) },
  title: { marginTop: share(4), fontSize: share(5.2), color: color._0073DA },
  description: { fontSize: share(4.6) },
  noButtons: { marginTop: 0 },
});
