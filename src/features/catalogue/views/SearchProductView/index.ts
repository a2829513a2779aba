export { SearchProductView } from './SearchProductView';
