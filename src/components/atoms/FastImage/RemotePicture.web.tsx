import { StyleSheet, View } from 'react-native';

import type { RemotePictureProps } from './types';

/** The browser's own picture: the library's forces a layout of the page at every drawing, and draws three times. */
export function RemotePicture({ address, testID, fit, style, onLoad, onError }: RemotePictureProps) {
  return (
    <View testID={testID} style={[styles.frame, style]}>
      <img
        // So that a reused row does not show the last picture until the new one is there.
        key={address}
        alt={testID}
        src={address || undefined}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
        onLoad={onLoad}
        onError={onError}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
