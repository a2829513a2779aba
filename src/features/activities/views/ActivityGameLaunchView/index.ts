export { ActivityGameLaunchView } from './ActivityGameLaunchView';
