export { WavyBorder } from './WavyBorder';
