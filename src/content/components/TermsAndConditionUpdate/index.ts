export { TermsAndConditionUpdate } from './TermsAndConditionUpdate';
