export { CategoryTypes } from './CategoryTypes';
