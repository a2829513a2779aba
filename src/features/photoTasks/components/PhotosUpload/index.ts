export { PhotosUpload } from './PhotosUpload';
