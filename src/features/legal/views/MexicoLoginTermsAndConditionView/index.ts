export { MexicoLoginTermsAndConditionView } from './MexicoLoginTermsAndConditionView';
