export { NewPasswordStep } from './NewPasswordStep';
