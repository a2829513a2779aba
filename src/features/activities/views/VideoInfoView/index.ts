export { VideoInfoView } from './VideoInfoView';
