export { VideoPlayerControls, type VideoPlayerControlsProps } from './VideoPlayerControls';
