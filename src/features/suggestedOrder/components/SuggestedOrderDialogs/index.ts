export { SuggestedOrderDialogs } from './SuggestedOrderDialogs';
