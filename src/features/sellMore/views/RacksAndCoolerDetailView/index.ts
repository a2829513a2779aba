export { RacksAndCoolerDetailView } from './RacksAndCoolerDetailView';
