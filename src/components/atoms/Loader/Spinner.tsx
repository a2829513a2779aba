/*
 * Plays the animation that `marketImage` finds for the build's country, filling a square box.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { useEnv } from '@/config/build';
import { ImageLabel } from '@/config/constants/images';
import { Animation } from '@/platform/animation';
import { marketImage } from '@/resources/images';

import { styles } from './styles';

/** The spinner of the build's market, round and round. */
export function Spinner() {
  const { COUNTRY_IDENTIFIER } = useEnv();
  // The initialiser runs once per mount, so later renders keep the same source; a changed country
  // shows only after the spinner mounts again.
  const [spinner] = useState(() => marketImage(ImageLabel.AppIconGif, COUNTRY_IDENTIFIER));
  return (
    <View {...identified('activity_indicator_gif')} style={styles.spinnerBox}>
      <Animation source={spinner} loop style={styles.spinner} />
    </View>
  );
}
