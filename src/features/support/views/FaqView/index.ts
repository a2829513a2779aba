export { FaqView } from './FaqView';
