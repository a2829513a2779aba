export { BrandDiscovery } from './BrandDiscovery';
