export { PhotoGuidelinesView } from './PhotoGuidelinesView';
