import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  // It reaches up behind the header's round corners.
  band: {
    marginTop: -share(6.2),
    paddingTop: share(9),
    paddingBottom: share(5),
    borderBottomLeftRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._F2F8FD,
  },
});
