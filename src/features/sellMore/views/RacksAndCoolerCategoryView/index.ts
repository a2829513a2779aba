export { RacksAndCoolerCategoryView } from './RacksAndCoolerCategoryView';
