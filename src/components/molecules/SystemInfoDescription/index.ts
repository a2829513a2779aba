export { SystemInfoDescription } from './SystemInfoDescription';
