export { SuggestedSkuModal } from './SuggestedSkuModal';
