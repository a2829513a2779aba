export { VistrelPhotoGuidelines } from './VistrelPhotoGuidelines';
