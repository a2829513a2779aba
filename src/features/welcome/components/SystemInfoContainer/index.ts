export { SystemInfoContainer } from './SystemInfoContainer';
