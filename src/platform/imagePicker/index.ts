export { imagePicker } from './imagePicker';
export type { ImageConfiguration, PickedImage } from './types';
