export { LoginTermsAndConditionView } from './LoginTermsAndConditionView';
