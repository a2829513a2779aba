export { SuggestedOrderPopUp } from './SuggestedOrderPopUp';
