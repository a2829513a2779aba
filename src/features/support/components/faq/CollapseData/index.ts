export { CollapseData } from './CollapseData';
