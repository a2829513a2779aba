export { JiraWarningPopup } from './JiraWarningPopup';
