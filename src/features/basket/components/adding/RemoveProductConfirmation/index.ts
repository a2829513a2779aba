export { RemoveProductConfirmation } from './RemoveProductConfirmation';
