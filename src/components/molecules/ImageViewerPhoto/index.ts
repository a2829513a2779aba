export { ImageViewerPhoto } from './ImageViewerPhoto';
