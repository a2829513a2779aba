export { SuggestedOrdersView } from './SuggestedOrdersView';
