export { RacksAndCoolersList } from './RacksAndCoolersList';
