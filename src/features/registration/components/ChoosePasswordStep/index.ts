export { ChoosePasswordStep } from './ChoosePasswordStep';
