export { JiraValidationPopup } from './JiraValidationPopup';
