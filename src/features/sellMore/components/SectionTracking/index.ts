export { SectionTracking } from './SectionTracking';
