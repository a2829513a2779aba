export { LevelIndicatorRow } from './LevelIndicatorRow';
