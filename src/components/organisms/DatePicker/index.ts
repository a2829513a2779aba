export { ControlledDatePicker } from './ControlledDatePicker';
export { DatePicker } from './DatePicker';
