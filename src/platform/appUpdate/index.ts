export { newerVersionInStore } from './appUpdate';
