export { AddStoreView } from './AddStoreView';
