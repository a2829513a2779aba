export { ButtonLeftArrow } from './ButtonLeftArrow';
