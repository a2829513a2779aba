export { AllStoresView } from './AllStoresView';
