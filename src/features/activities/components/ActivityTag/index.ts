export { ActivityTag } from './ActivityTag';
