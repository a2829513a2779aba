export { ButtonRightArrow } from './ButtonRightArrow';
