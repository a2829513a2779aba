export { ChileCustomerIdStepView } from './ChileCustomerIdStepView';
