export { VideoPlayerControls } from './VideoPlayerControls';
