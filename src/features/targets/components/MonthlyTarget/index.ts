export { MonthlyTarget } from './MonthlyTarget';
