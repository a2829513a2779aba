export { MonthlyProgressBottomSheet } from './MonthlyProgressBottomSheet';
