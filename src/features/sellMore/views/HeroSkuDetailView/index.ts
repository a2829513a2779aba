export { HeroSkuDetailView } from './HeroSkuDetailView';
