export { ActivityVideosView } from './ActivityVideosView';
