import { Image } from 'expo-image';

import { identified } from '@/components/atoms/identified';

import type { RemotePictureProps } from './types';

export function RemotePicture({ address, testID, fit, ...others }: RemotePictureProps) {
  return (
    <Image
      {...identified(testID)}
      {...others}
      source={{ uri: address }}
      // So that a reused row does not show the last picture until the new one is there.
      recyclingKey={address}
      contentFit={fit}
      priority="high"
      cachePolicy="memory-disk"
    />
  );
}
