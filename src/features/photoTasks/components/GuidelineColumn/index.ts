export { GuidelineColumn } from './GuidelineColumn';
