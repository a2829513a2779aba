export { DefaultLoginTermsAndConditionView } from './DefaultLoginTermsAndConditionView';
