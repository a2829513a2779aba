export { ProviderSelectionCard } from './ProviderSelectionCard';
