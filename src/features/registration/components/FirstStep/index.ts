export { FirstStep } from './FirstStep';
