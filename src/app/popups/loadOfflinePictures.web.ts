import { Asset } from 'expo-asset';
import { Image } from 'react-native';

import { images } from '@/resources/images';

/** A browser gets pictures when they are first shown. Those of the offline popup could not come any more. */
export function loadOfflinePictures(isPurple: boolean): void {
  const popup = isPurple ? images.noInternetRU : images.noInternet;
  for (const picture of [popup, require('@/resources/images/helpCardIcon.png')]) {
    Image.prefetch(Asset.fromModule(picture).uri).catch(() => {});
  }
}
