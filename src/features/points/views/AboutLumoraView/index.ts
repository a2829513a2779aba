export { AboutLumoraView } from './AboutLumoraView';
