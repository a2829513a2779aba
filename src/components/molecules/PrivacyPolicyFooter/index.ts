export { PrivacyPolicyFooter } from './PrivacyPolicyFooter';
