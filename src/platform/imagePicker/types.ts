export interface ImageConfiguration {
  /** Lets the user cut the picture to size. Browsers have nothing for it. */
  cropping: boolean;
  includeBase64: boolean;
}

export interface PickedImage {
  /** The picture's local address. */
  path: string;
  /** The picture as base64, when asked for. */
  data: string;
}

/** Nothing when the user backs out; `unusable` when the phone can't read the picture, or is too small for it. */
export type PickedPicture = PickedImage | 'unusable' | null;
