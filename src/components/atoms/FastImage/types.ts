/*
 * One contract for the native and the browser picture; `fill` is what FastImage passes for
 * `stretch`.
 */
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemotePictureProps {
  address: string | undefined;
  fit: 'contain' | 'cover' | 'fill' | 'scale-down';
  style: StyleProp<ImageStyle>;
  testID: string;
  onLoad(): void;
  onError(): void;
}
