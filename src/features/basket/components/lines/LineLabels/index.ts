export { LineLabels } from './LineLabels';
