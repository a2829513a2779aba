export { SectionCircle } from './SectionCircle';
