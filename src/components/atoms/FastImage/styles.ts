import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { color, share } from '@/theme';

// An iPhone leaves out the grey, so there the picture has to be paler.
const greyed = isIPhone() ? { opacity: 0.4 } : { filter: 'grayscale(1)', opacity: 0.7 };

export const styles = StyleSheet.create({
  image: { width: '100%', height: '100%' },
  unavailable: { width: '100%', height: '100%', ...greyed },
  behind: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: share(20), height: share(20), borderRadius: share(10), backgroundColor: color._fff },
  loader: { justifyContent: 'center' },
});
