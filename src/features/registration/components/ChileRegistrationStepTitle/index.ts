export { ChileRegistrationStepTitle } from './ChileRegistrationStepTitle';
