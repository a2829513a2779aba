export { CoolerShelfDetailView } from './CoolerShelfDetailView';
