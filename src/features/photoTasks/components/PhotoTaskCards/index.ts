export { PhotoTaskCards } from './PhotoTaskCards';
