export { imagePicker } from './imagePicker';
export { photoSavedSince } from './savedPhoto';
export type { ImageConfiguration, PickedImage, PickedPicture } from './types';
