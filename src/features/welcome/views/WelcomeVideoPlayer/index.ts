export { WelcomeVideoPlayer } from './WelcomeVideoPlayer';
