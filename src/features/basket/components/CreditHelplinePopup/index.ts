export { CreditHelplinePopup } from './CreditHelplinePopup';
