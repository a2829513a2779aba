export { MediaControls } from './MediaControls';
