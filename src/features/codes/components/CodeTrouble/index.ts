export { CodeTrouble } from './CodeTrouble';
