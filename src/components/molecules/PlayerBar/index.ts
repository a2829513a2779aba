export { PlayerBar } from './PlayerBar';
