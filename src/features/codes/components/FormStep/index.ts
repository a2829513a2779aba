export { FormStep } from './FormStep';
