export { TermConditionHtmlContent } from './TermConditionHtmlContent';
