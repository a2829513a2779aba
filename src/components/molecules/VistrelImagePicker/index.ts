export { VistrelImagePicker } from './VistrelImagePicker';
